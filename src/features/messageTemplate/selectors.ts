import type { RootState } from '@/store/rootReducer';

/** The default message. */
export const messageTemplateSelector = (state: RootState) => state.messageTemplate.messageTemplateSettings;
export const messageTemplatesSelector = (state: RootState) => state.messageTemplate.messageTemplates;
export const insertMessageTemplateSelector = (state: RootState) =>
  state.messageTemplate.insertMessageTemplate;
export const failedSelector = (state: RootState) => state.messageTemplate.failed;
export const requestingSelector = (state: RootState) => state.messageTemplate.save === 'requesting';
export const succeededSelector = (state: RootState) => state.messageTemplate.save === 'succeeded';
/** Whoever edits begins with a list that was read after the last save. */
export const isListStaleSelector = (state: RootState) =>
  state.messageTemplate.isStale || requestingSelector(state);

import type { RootState } from '@/store/rootReducer';

export const messageTemplatesSelector = (state: RootState) => state.messageTemplate.messageTemplates;
export const insertMessageTemplateSelector = (state: RootState) =>
  state.messageTemplate.insertMessageTemplate;

import type { MessageTemplate } from './records';

export const ActionType = {
  FetchListMessageTemplateRequest: 'FetchListMessageTemplateRequest',
  FetchListMessageTemplateRequestSuccess: 'FetchListMessageTemplateRequestSuccess',
  FetchListMessageTemplateRequestFailure: 'FetchListMessageTemplateRequestFailure',
  InsertMessageTemplate: 'InsertMessageTemplate',
  ResetMessageTemplate: 'ResetMessageTemplate',
} as const;

export const fetchListMessageTemplateRequested = () => ({
  type: ActionType.FetchListMessageTemplateRequest,
});
export const fetchListMessageTemplateRequestSucceeded = (messageTemplates: readonly MessageTemplate[]) => ({
  type: ActionType.FetchListMessageTemplateRequestSuccess,
  messageTemplates,
});
export const fetchListMessageTemplateRequestFailed = () => ({
  type: ActionType.FetchListMessageTemplateRequestFailure,
});
/** For the input of the room that is open. */
export const insertMessageTemplate = (messageTemplate: string) => ({
  type: ActionType.InsertMessageTemplate,
  messageTemplate,
});
/** The input has taken it. */
export const resetMessageTemplate = () => ({ type: ActionType.ResetMessageTemplate });

export type MessageTemplateAction = ReturnType<
  | typeof fetchListMessageTemplateRequested
  | typeof fetchListMessageTemplateRequestSucceeded
  | typeof fetchListMessageTemplateRequestFailed
  | typeof insertMessageTemplate
  | typeof resetMessageTemplate
>;

import type { MessageTemplate, MessageTemplateSettings } from './records';

export const ActionType = {
  FetchMessageTemplateRequest: 'FetchMessageTemplateRequest',
  FetchMessageTemplateRequestSuccess: 'FetchMessageTemplateRequestSuccess',
  FetchMessageTemplateRequestFailure: 'FetchMessageTemplateRequestFailure',
  FetchListMessageTemplateRequest: 'FetchListMessageTemplateRequest',
  FetchListMessageTemplateRequestSuccess: 'FetchListMessageTemplateRequestSuccess',
  FetchListMessageTemplateRequestFailure: 'FetchListMessageTemplateRequestFailure',
  InsertMessageTemplate: 'InsertMessageTemplate',
  ResetMessageTemplate: 'ResetMessageTemplate',
} as const;

/** The default message. */
export const fetchMessageTemplateRequested = () => ({ type: ActionType.FetchMessageTemplateRequest });
export const fetchMessageTemplateRequestSucceeded = (messageTemplateSettings: MessageTemplateSettings) => ({
  type: ActionType.FetchMessageTemplateRequestSuccess,
  messageTemplateSettings,
});
export const fetchMessageTemplateRequestFailed = () => ({
  type: ActionType.FetchMessageTemplateRequestFailure,
});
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
  | typeof fetchMessageTemplateRequested
  | typeof fetchMessageTemplateRequestSucceeded
  | typeof fetchMessageTemplateRequestFailed
  | typeof fetchListMessageTemplateRequested
  | typeof fetchListMessageTemplateRequestSucceeded
  | typeof fetchListMessageTemplateRequestFailed
  | typeof insertMessageTemplate
  | typeof resetMessageTemplate
>;

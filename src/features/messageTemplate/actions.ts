import type { ActionsOf } from '@/workflow/actionsOf';

import type { MessageTemplate, MessageTemplateSettings, TemplateDraft } from './records';

export const ActionType = {
  FetchMessageTemplateRequest: 'FetchMessageTemplateRequest',
  FetchMessageTemplateRequestSuccess: 'FetchMessageTemplateRequestSuccess',
  FetchMessageTemplateRequestFailure: 'FetchMessageTemplateRequestFailure',
  FetchListMessageTemplateRequest: 'FetchListMessageTemplateRequest',
  FetchListMessageTemplateRequestSuccess: 'FetchListMessageTemplateRequestSuccess',
  FetchListMessageTemplateRequestFailure: 'FetchListMessageTemplateRequestFailure',
  InsertMessageTemplateRequest: 'InsertMessageTemplateRequest',
  InsertMessageTemplateRequestSuccess: 'InsertMessageTemplateRequestSuccess',
  InsertMessageTemplateRequestFailure: 'InsertMessageTemplateRequestFailure',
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

/** Saves the whole list, and with what first messages to many begin. */
export const insertMessageTemplateRequested = (
  messageTemplates: readonly TemplateDraft[],
  defaultMessage: string,
  shouldInsertMessage: boolean,
) => ({
  type: ActionType.InsertMessageTemplateRequest,
  messageTemplates,
  defaultMessage,
  shouldInsertMessage,
});
export const insertMessageTemplateRequestSucceeded = () => ({
  type: ActionType.InsertMessageTemplateRequestSuccess,
});
export const insertMessageTemplateRequestFailed = () => ({
  type: ActionType.InsertMessageTemplateRequestFailure,
});
/** For the input of the room that is open. */
export const insertMessageTemplate = (messageTemplate: string) => ({
  type: ActionType.InsertMessageTemplate,
  messageTemplate,
});
/** The input has taken it. */
export const resetMessageTemplate = () => ({ type: ActionType.ResetMessageTemplate });

export type MessageTemplateAction = ActionsOf<typeof import('./actions')>;

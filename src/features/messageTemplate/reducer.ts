import type { UnknownAction } from 'redux';

import { ActionType, type MessageTemplateAction } from './actions';
import type { MessageTemplate, MessageTemplateSettings } from './records';

/** The texts that a member keeps for messages. */
export interface MessageTemplateState {
  messageTemplateSettings?: MessageTemplateSettings;
  messageTemplates?: readonly MessageTemplate[];
  /** It was saved, or may have been, since it was read: another save would bring the old one back. */
  isStale: boolean;
  /** The list couldn't be fetched. */
  failed: boolean;
  /** A text on its way into the chat room that is open. */
  insertMessageTemplate?: string;
  /** How the latest save stands. */
  save?: 'requesting' | 'succeeded';
}

const initialState: MessageTemplateState = { failed: false, isStale: false };

export function messageTemplateReducer(state = initialState, unknown: UnknownAction): MessageTemplateState {
  const action = unknown as MessageTemplateAction;
  switch (action.type) {
    case ActionType.FetchMessageTemplateRequestSuccess:
      return { ...state, messageTemplateSettings: action.messageTemplateSettings };
    case ActionType.FetchListMessageTemplateRequest:
      return { ...state, failed: false };
    case ActionType.FetchListMessageTemplateRequestSuccess:
      return { ...state, failed: false, isStale: false, messageTemplates: action.messageTemplates };
    case ActionType.FetchListMessageTemplateRequestFailure:
      return { ...state, failed: true };
    case ActionType.InsertMessageTemplateRequest:
      return { ...state, save: 'requesting' };
    case ActionType.InsertMessageTemplateRequestSuccess:
      return { ...state, save: 'succeeded', isStale: true };
    case ActionType.InsertMessageTemplateRequestFailure:
      return { ...state, save: undefined, isStale: true };
    case ActionType.InsertMessageTemplate:
      return { ...state, insertMessageTemplate: action.messageTemplate };
    case ActionType.ResetMessageTemplate:
      return { ...state, insertMessageTemplate: undefined };
    default:
      return state;
  }
}

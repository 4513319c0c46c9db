import type { UnknownAction } from 'redux';

import { ActionType, type MessageTemplateAction } from './actions';
import type { MessageTemplate, MessageTemplateSettings } from './records';

/** The texts that a member keeps ready, and the one that an open room shall take. */
export interface MessageTemplateState {
  messageTemplateSettings?: MessageTemplateSettings;
  messageTemplates?: readonly MessageTemplate[];
  insertMessageTemplate?: string;
}

const initialState: MessageTemplateState = {};

export function messageTemplateReducer(state = initialState, unknown: UnknownAction): MessageTemplateState {
  const action = unknown as MessageTemplateAction;
  switch (action.type) {
    case ActionType.FetchMessageTemplateRequestSuccess:
      return { ...state, messageTemplateSettings: action.messageTemplateSettings };
    case ActionType.FetchListMessageTemplateRequestSuccess:
      return { ...state, messageTemplates: action.messageTemplates };
    case ActionType.InsertMessageTemplate:
      return { ...state, insertMessageTemplate: action.messageTemplate };
    case ActionType.ResetMessageTemplate:
      return { ...state, insertMessageTemplate: undefined };
    default:
      return state;
  }
}

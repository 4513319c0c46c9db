import type { UnknownAction } from 'redux';

import { ActionType, type MessagesAction } from './actions';

export interface MessagesState {
  unreadMessageCount?: number;
}

const initialState: MessagesState = {};

export function messagesReducer(state = initialState, unknown: UnknownAction): MessagesState {
  const action = unknown as MessagesAction;
  switch (action.type) {
    case ActionType.UnreadMessageCountSucceeded:
      return {
        ...state,
        unreadMessageCount: action.payload.unreadMessageCountSucceeded.unread_message_count,
      };
    case ActionType.SetUnreadMessageCount:
      return { ...state, unreadMessageCount: action.payload.unreadMessageCount };
    default:
      return state;
  }
}

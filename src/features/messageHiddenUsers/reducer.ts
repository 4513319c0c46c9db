import type { UnknownAction } from 'redux';

import { ActionType as ChatActionType, type ChatAction } from '@/features/chat/actions';
import { pagedList, unasked, type Paged, type Paging } from '@/workflow/pages';

import { ActionType, type MessageHiddenUsersAction } from './actions';
import type { HiddenMessageUser } from './records';

/** Members whose conversations are out of the Talk tab, while their list is open. */
export interface MessageHiddenUsersState extends Paged, Paging {
  users: readonly HiddenMessageUser[];
  /** Being brought back. */
  targetUserId?: number;
  unhideComplete: boolean;
}

const initialState: MessageHiddenUsersState = { ...unasked, users: [], unhideComplete: false };
const list = pagedList(initialState, 'users', { isFlat: true });

/** How many members the service puts on a page. */
export const pageSize = 20;

export function messageHiddenUsersReducer(
  state = initialState,
  unknown: UnknownAction,
): MessageHiddenUsersState {
  const action = unknown as MessageHiddenUsersAction | ChatAction;
  switch (action.type) {
    case ActionType.FetchMessageHiddenUsersRequest:
      return action.refresh && state.hasFetched ? list.askedAnew(state) : list.asked(state);
    case ActionType.FetchMessageHiddenUsersSuccess:
      return list.arrived(state, { rows: action.users, sent: action.sent, pageSize });
    case ActionType.FetchMessageHiddenUsersFailure:
      return list.failed(state);
    case ActionType.UnhideHiddenUserRequest:
      return { ...state, targetUserId: action.targetUserId, unhideComplete: false };
    case ActionType.UnhideHiddenUserSuccess:
      return { ...list.removed(state, action.targetUserId), targetUserId: undefined, unhideComplete: true };
    case ActionType.UnhideHiddenUserFailure:
      return { ...state, targetUserId: undefined };
    case ChatActionType.ReadYellowCardsSucceeded:
      return list.patched(state, action.targetUserId, { isReadYellowcard: true });
    case ActionType.ResetHiddenUsers:
      return { ...initialState, targetUserId: state.targetUserId };
    default:
      return state;
  }
}

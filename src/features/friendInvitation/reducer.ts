import type { UnknownAction } from 'redux';

import { ActionType, type FriendInvitationAction } from './actions';
import type { FriendInvitationErrorSchema } from './records';

export interface FriendInvitationState {
  /** A code is being checked. */
  requesting: boolean;
  show: boolean;
  error?: FriendInvitationErrorSchema | true;
}

const initialState: FriendInvitationState = { requesting: false, show: false };

export function friendInvitationReducer(state = initialState, unknown: UnknownAction): FriendInvitationState {
  const action = unknown as FriendInvitationAction;
  switch (action.type) {
    case ActionType.ShowFriendInvitation:
      return { ...state, show: true };
    case ActionType.HideFriendInvitation:
      return { ...state, show: false };
    case ActionType.AcceptFriendInvitationRequest:
      return { ...state, requesting: true };
    case ActionType.AcceptFriendInvitationFailure:
      return { ...state, requesting: false, error: action.error ?? true };
    case ActionType.AcceptFriendInvitationSuccess:
      return { ...state, requesting: false };
    default:
      return state;
  }
}

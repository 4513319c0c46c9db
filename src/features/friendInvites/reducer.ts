import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';

import { ActionType, type FriendInvitesAction } from './actions';

export interface FriendInvitesState {
  requesting: boolean;
  /** A fetch has succeeded. */
  completion: boolean;
  inviteCode: string;
  lineShareLink: string;
  twitterShareLink: string;
  otherShareLink: string;
  error?: Failure | true;
}

const initialState: FriendInvitesState = {
  requesting: false,
  completion: false,
  inviteCode: '',
  lineShareLink: '',
  twitterShareLink: '',
  otherShareLink: '',
};

export function friendInvitesReducer(state = initialState, unknown: UnknownAction): FriendInvitesState {
  const action = unknown as FriendInvitesAction;
  switch (action.type) {
    case ActionType.FetchFriendInvitesRequest:
      return { ...state, requesting: true };
    case ActionType.FetchFriendInvitesFailure:
      return { ...state, requesting: false, error: action.error ?? true };
    case ActionType.FetchFriendInvitesSuccess: {
      const { inviteCode, lineShareLink, twitterShareLink, otherShareLink } = action.friendInvites;
      return {
        ...state,
        requesting: false,
        completion: true,
        inviteCode,
        lineShareLink,
        twitterShareLink,
        otherShareLink,
      };
    }
    case ActionType.ResetFriendInvites:
      return initialState;
    default:
      return state;
  }
}

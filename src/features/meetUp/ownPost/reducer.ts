import type { UnknownAction } from 'redux';

import { ActionType as PostActionType, type MeetUpPostAction } from '@/features/meetUpPost/actions';

import type { MeetUpRecord } from '../records';

import { ActionType, type OwnPostAction } from './actions';

/** The one post that a member can have on the board. */
export interface OwnPostState {
  /** Null: the member has none. Absent while nobody knows: only a good reply changes what is held. */
  yourOwnPost?: MeetUpRecord | null;
  yourOwnPostRequesting: boolean;
  /** The last fetch came to nothing. */
  yourOwnPostFailed: boolean;
}

const initialState: OwnPostState = { yourOwnPostRequesting: false, yourOwnPostFailed: false };

export function ownPostReducer(state = initialState, unknown: UnknownAction): OwnPostState {
  const action = unknown as OwnPostAction | MeetUpPostAction;
  switch (action.type) {
    case ActionType.FetchMeetUpYourOwnPostRequested:
      return { ...state, yourOwnPostRequesting: true, yourOwnPostFailed: false };
    case ActionType.FetchMeetUpYourOwnPostReceived:
      return { ...initialState, yourOwnPost: action.yourOwnPost };
    case ActionType.FetchMeetUpYourOwnPostRequestFailed:
      return { ...state, yourOwnPostRequesting: false, yourOwnPostFailed: true };
    // It reads otherwise from now on. Until that has been fetched, nobody may take it for what it was, or for none.
    case PostActionType.PostMeetUpSuccess:
      return { ...state, yourOwnPost: undefined };
    case PostActionType.DeleteMeetUpSuccess:
      return { ...state, yourOwnPost: null };
    default:
      return state;
  }
}

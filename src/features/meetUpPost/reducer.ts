/*
 * Tracks two operations that don't touch each other's flags: writing a post, new or edited, and
 * deleting it. A request raises its `Requesting` flag and clears the outcome of the time before;
 * success or failure then lowers it and sets one outcome.
 */
import type { UnknownAction } from 'redux';

import { ActionType, type MeetUpPostAction } from './actions';

/** What becomes of a post that is written, edited or deleted. The post itself lies in `meetUp/ownPost`. */
export interface MeetUpPostState {
  deleteRequesting: boolean;
  deleteFailed: boolean;
  deleteSucceeded: boolean;
  postRequesting: boolean;
  postFailed: boolean;
  postSucceeded: boolean;
}

export const initialState: MeetUpPostState = {
  deleteRequesting: false,
  deleteFailed: false,
  deleteSucceeded: false,
  postRequesting: false,
  postFailed: false,
  postSucceeded: false,
};

export function meetUpPostReducer(state = initialState, unknown: UnknownAction): MeetUpPostState {
  // Actions of all features come through here. The cast only lets the switch narrow the type;
  // foreign ones end in `default`.
  const action = unknown as MeetUpPostAction;
  switch (action.type) {
    case ActionType.PostMeetUpRequest:
      return { ...state, postRequesting: true, postFailed: false, postSucceeded: false };
    case ActionType.PostMeetUpSuccess:
      return { ...state, postRequesting: false, postSucceeded: true };
    case ActionType.PostMeetUpFailure:
      return { ...state, postRequesting: false, postFailed: true };
    case ActionType.DeleteMeetUpRequest:
      return { ...state, deleteRequesting: true, deleteFailed: false, deleteSucceeded: false };
    case ActionType.DeleteMeetUpSuccess:
      return { ...state, deleteRequesting: false, deleteSucceeded: true };
    case ActionType.DeleteMeetUpFailure:
      return { ...state, deleteRequesting: false, deleteFailed: true };
    case ActionType.ResetMeetUpPost: {
      // What is under way goes on, and must not be sent a second time.
      const { postRequesting, deleteRequesting } = state;
      // With `deleteRequesting` and `postSucceeded` both true, only `deleteRequesting` is still
      // true afterwards.
      return { ...initialState, postRequesting, deleteRequesting };
    }
    default:
      // The same object, so that nothing seems to have changed.
      return state;
  }
}

import type { UnknownAction } from 'redux';

import { ActionType, draftKeyOf, type SchedulePostAction } from './actions';
import type { CompletionStatus } from './status';

/** The change of a date that is under way, and what became of it. The date itself is in `schedule`. */
export interface SchedulePostState {
  requesting: boolean;
  /** The form that it came from. */
  draftKey?: string;
  /** Whoever began the change has left: its end is told to no screen. */
  isLeftAlone: boolean;
  failed: boolean;
  succeeded: boolean;
  completionStatus?: CompletionStatus;
}

const initialState: SchedulePostState = {
  requesting: false,
  isLeftAlone: false,
  failed: false,
  succeeded: false,
};

export function schedulePostReducer(state = initialState, unknown: UnknownAction): SchedulePostState {
  const action = unknown as SchedulePostAction;
  switch (action.type) {
    case ActionType.CreateScheduleRequest:
    case ActionType.AcceptScheduleRequest:
    case ActionType.DeclineScheduleRequest:
    case ActionType.DeleteScheduleRequest:
    case ActionType.EditScheduleRequest:
    case ActionType.CancelScheduleRequest:
    case ActionType.AcceptCancelScheduleRequest:
      return { ...state, requesting: true, draftKey: draftKeyOf(action), failed: false, succeeded: false };
    case ActionType.SaveScheduleFailure:
      return state.isLeftAlone
        ? initialState
        : { ...state, requesting: false, failed: true, succeeded: false };
    case ActionType.SaveScheduleSuccess:
      return state.isLeftAlone
        ? initialState
        : { ...initialState, succeeded: true, completionStatus: action.completionStatus };
    case ActionType.ResetSchedulePost:
      return {
        ...initialState,
        requesting: state.requesting,
        draftKey: state.draftKey,
        isLeftAlone: state.requesting,
      };
    default:
      return state;
  }
}

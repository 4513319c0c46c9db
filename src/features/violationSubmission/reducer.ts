import type { UnknownAction } from 'redux';

import { ActionType, type ViolationSubmissionAction } from './actions';

/** What becomes of a report. Its words and photos stay with the form. */
export interface ViolationSubmissionState {
  requesting: boolean;
  /** Whom the one that is under way is about. */
  userId?: number;
  success?: { description?: string };
  failed: boolean;
}

const initialState: ViolationSubmissionState = { requesting: false, failed: false };

export function violationSubmissionReducer(
  state = initialState,
  unknown: UnknownAction,
): ViolationSubmissionState {
  const action = unknown as ViolationSubmissionAction;
  switch (action.type) {
    case ActionType.SubmitViolation:
      return { requesting: true, failed: false, userId: action.userId };
    case ActionType.SubmitViolationSucceeded:
      return { requesting: false, failed: false, success: { description: action.description } };
    case ActionType.SubmitViolationFailed:
      return { requesting: false, failed: true };
    default:
      return state;
  }
}

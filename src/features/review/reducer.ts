/*
 * Holds the questions about a partner along with the progress of two separate requests, the fetch
 * and the save. Each has three flags that are set together, so at most one of the three is true. A
 * save is remembered as the action that asked for it, and an outcome that names another one leaves
 * the state untouched.
 */
import type { UnknownAction } from 'redux';

import type { ScheduleWithProfileRecord } from '@/features/scheduleList/records';

import { ActionType, type ReviewAction, type saveReviewRequested } from './actions';
import type { FeedbackContents } from './records';

/** The questions about a partner after a date, while they are open. */
export interface ReviewState {
  visible: boolean;
  scheduleId?: number;
  /**
   * Without a partner, the saga keeps the questions closed.
   */
  profile?: ScheduleWithProfileRecord;
  /**
   * Undefined until a fetch has succeeded since the last reset.
   */
  feedbackContents?: FeedbackContents;
  fetchReviewRequesting: boolean;
  fetchReviewSucceeded: boolean;
  fetchReviewFailed: boolean;
  /** The answers that were sent last. */
  save?: ReturnType<typeof saveReviewRequested>;
  saveReviewRequesting: boolean;
  saveReviewSucceeded: boolean;
  saveReviewFailed: boolean;
}

export const initialState: ReviewState = {
  visible: false,
  fetchReviewRequesting: false,
  fetchReviewSucceeded: false,
  fetchReviewFailed: false,
  saveReviewRequesting: false,
  saveReviewSucceeded: false,
  saveReviewFailed: false,
};

/**
 * Gives all three flags at once, so that moving to one step clears the others.
 */
const load = (step?: 'requesting' | 'succeeded' | 'failed') => ({
  fetchReviewRequesting: step === 'requesting',
  fetchReviewSucceeded: step === 'succeeded',
  fetchReviewFailed: step === 'failed',
});
const saved = (step?: 'requesting' | 'succeeded' | 'failed') => ({
  saveReviewRequesting: step === 'requesting',
  saveReviewSucceeded: step === 'succeeded',
  saveReviewFailed: step === 'failed',
});

export function reviewReducer(state = initialState, unknown: UnknownAction): ReviewState {
  // Actions of other features come through here too. The cast only helps the types, and those fall
  // to `default`.
  const action = unknown as ReviewAction;
  switch (action.type) {
    case ActionType.ChangeFeedbackModalVisible:
      return { ...state, visible: action.visible };
    case ActionType.SetFeedbackToUser:
      return { ...state, scheduleId: action.scheduleId, profile: action.profile };
    case ActionType.FetchFeedbackRequest:
      // Questions from an earlier fetch stay in place, also if this one fails.
      return { ...state, ...load('requesting') };
    case ActionType.FetchFeedbackSuccess:
      return { ...state, ...load('succeeded'), feedbackContents: action.feedbackContents };
    case ActionType.FetchFeedbackFailure:
      return { ...state, ...load('failed') };
    case ActionType.SaveFeedbackRequest:
      // The action itself and not a copy, since the outcome is compared with it by identity.
      return { ...state, ...saved('requesting'), save: action };
    case ActionType.SaveFeedbackSuccess:
    case ActionType.SaveFeedbackFailure: {
      // An outcome that names no save is taken for the one held.
      const { save = state.save } = action;
      // After a save for 9, a reset and a save for 12, the outcome for 9 ends here, and the one
      // for 12 stays `requesting`.
      if (save !== state.save) return state;
      return { ...state, ...saved(action.type === ActionType.SaveFeedbackSuccess ? 'succeeded' : 'failed') };
    }
    case ActionType.ResetFeedback:
      return initialState;
    default:
      return state;
  }
}

/*
 * Makes the actions that carry the questions about a partner from fetching to saving. The
 * questions are fetched first, then naming a partner makes the saga open them, and the answers go
 * out with a save. A save and its outcome are tied together by the action object itself, which the
 * reducer remembers.
 */
import type { ScheduleWithProfileRecord } from '@/features/scheduleList/records';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { FeedbackContents } from './records';

export const ActionType = {
  ChangeFeedbackModalVisible: 'ChangeFeedbackModalVisible',
  SetFeedbackToUser: 'SetFeedbackToUser',
  SaveFeedbackRequest: 'SaveFeedbackRequest',
  SaveFeedbackFailure: 'SaveFeedbackFailure',
  SaveFeedbackSuccess: 'SaveFeedbackSuccess',
  FetchFeedbackRequest: 'FetchFeedbackRequest',
  FetchFeedbackFailure: 'FetchFeedbackFailure',
  FetchFeedbackSuccess: 'FetchFeedbackSuccess',
  ResetFeedback: 'ResetFeedback',
} as const;

/**
 * Changes the visibility alone: the partner, the questions and the state of a save stay until
 * `resetFeedback`.
 */
export const changeFeedbackModalVisible = (visible: boolean) => ({
  type: ActionType.ChangeFeedbackModalVisible,
  visible,
});
/** Opens the questions, which have been fetched, about this partner. */
export const setUserToBeReviewed = (scheduleId: number, profile?: ScheduleWithProfileRecord) => ({
  type: ActionType.SetFeedbackToUser,
  scheduleId,
  profile,
});

export const fetchFeedbackRequested = (targetUserId: number) => ({
  type: ActionType.FetchFeedbackRequest,
  targetUserId,
});
export const fetchFeedbackSucceeded = (feedbackContents: FeedbackContents) => ({
  type: ActionType.FetchFeedbackSuccess,
  feedbackContents,
});
export const fetchFeedbackFailed = () => ({ type: ActionType.FetchFeedbackFailure });

/**
 * The reducer keeps the object made here and compares outcomes with it by identity, so two saves
 * with equal answers are still two.
 */
export const saveReviewRequested = (answers: {
  targetUserId: number;
  feedbackContentIds: readonly number[];
}) => ({ type: ActionType.SaveFeedbackRequest, ...answers });
type Save = ReturnType<typeof saveReviewRequested>;
/** They name the save that has ended: one from an earlier opening of the questions changes nothing. */
export const saveFeedbackSucceeded = (save?: Save) => ({ type: ActionType.SaveFeedbackSuccess, save });
/**
 * Without a `save`, the failure counts for whichever save the reducer holds.
 */
export const saveReviewFailed = (save?: Save) => ({ type: ActionType.SaveFeedbackFailure, save });

/**
 * Forgets the remembered save as well, so an outcome that names it and comes later changes
 * nothing.
 */
export const resetFeedback = () => ({ type: ActionType.ResetFeedback });

/**
 * Worked out from this module's own exports, hence the import of itself, which is for its types
 * alone.
 */
export type ReviewAction = ActionsOf<typeof import('./actions')>;

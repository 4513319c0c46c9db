/*
 * Reads the fields of the `review` slice as they are stored; the saga uses some of them too.
 */
import type { RootState } from '@/store/rootReducer';

export const visibleSelector = (state: RootState) => state.review.visible;
/** The partner whom the questions are about. */
export const profileSelector = (state: RootState) => state.review.profile;
/**
 * Undefined before the first successful fetch and after a reset, which differs from an empty list
 * of questions.
 */
export const feedbackContentsSelector = (state: RootState) => state.review.feedbackContents;
export const fetchReviewRequestingSelector = (state: RootState) => state.review.fetchReviewRequesting;
export const saveReviewRequestingSelector = (state: RootState) => state.review.saveReviewRequesting;
export const saveReviewSucceededSelector = (state: RootState) => state.review.saveReviewSucceeded;

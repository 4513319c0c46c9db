/*
 * Connects the actions of the questions with the service. Naming a partner opens the questions, a
 * fetch brings them in, and a save sends the answers. The workers only handle success: what they
 * throw reaches the `failed` option of their watcher, which returns the failure action.
 */
import { call, put, select } from 'typed-redux-saga';

import { requireSuccess } from '@/api/reply';
import { tellFailure, told } from '@/features/errorInterceptor/tellFailure';
import { getState } from '@/store/instance';
import { inTurn, onLatest } from '@/workflow/watch';

import {
  ActionType,
  changeFeedbackModalVisible,
  fetchFeedbackFailed,
  fetchFeedbackSucceeded,
  saveFeedbackSucceeded,
  saveReviewFailed,
  type fetchFeedbackRequested,
  type saveReviewRequested,
} from './actions';
import { getFeedback, parseFetchReviewResponse, postFeedback } from './api';
import { fetchReviewRequestingSelector, profileSelector } from './selectors';

type Save = ReturnType<typeof saveReviewRequested>;

export function* ChangeFeedbackModalVisibleSaga() {
  // The reducer has stored the partner before this runs, so the selector sees the new one. Naming
  // none closes the questions.
  yield* put(changeFeedbackModalVisible(Boolean(yield* select(profileSelector))));
}

export function* FetchFeedbackRequestSaga({ targetUserId }: ReturnType<typeof fetchFeedbackRequested>) {
  // Works from the inside out: call, parse, then put. If the call or the parsing throws, no
  // success is put.
  yield* put(fetchFeedbackSucceeded(parseFetchReviewResponse(yield* call(getFeedback, targetUserId))));
}

export function* SaveFeedbackRequestSaga(save: Save) {
  requireSuccess(yield* call(postFeedback, save.targetUserId, save.feedbackContentIds));
  // Hands back the very object that came in: the reducer would ignore a copy, and the save would
  // stay `requesting`.
  yield* put(saveFeedbackSucceeded(save));
}

export function* ReviewSaga() {
  yield* onLatest(ActionType.SetFeedbackToUser, ChangeFeedbackModalVisibleSaga);
  yield* onLatest(ActionType.FetchFeedbackRequest, FetchFeedbackRequestSaga, {
    // Runs before the failure action is reduced, so the flag still tells whether anyone waits. A
    // reset has cleared it by then.
    failed: (error) => {
      // Whoever has left the list meanwhile doesn't wait for them.
      if (fetchReviewRequestingSelector(getState())) tellFailure(error);
      return fetchFeedbackFailed();
    },
  });
  // Of two answers about one partner, the later one counts.
  yield* inTurn<Save>(ActionType.SaveFeedbackRequest, SaveFeedbackRequestSaga, {
    // Saves for the same partner queue up, while those for different partners don't wait for each
    // other.
    key: ({ targetUserId }) => targetUserId,
    failed: told((_, save) => saveReviewFailed(save)),
  });
}

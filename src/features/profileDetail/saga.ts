import { call, put } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { resetBlock } from '@/features/block/actions';
import { resetDirectMessage } from '@/features/directMessage/actions';
import { resetFavorite } from '@/features/favorite/actions';
import { resetLike } from '@/features/like/actions';
import { resetLookAtMe } from '@/features/lookAtMe/actions';
import { onEvery, onFirst } from '@/workflow/watch';

import {
  ActionType,
  fetchProfileFailed,
  fetchProfileRequested,
  fetchProfileSucceeded,
  fetchSafetyCheckFailure,
  fetchSafetyCheckSuccess,
  openFeedbackStatisticFailed,
  openFeedbackStatisticSuccess,
  openRawMediaFailed,
  openRawMediaSuccess,
  recommendedTargetUsersFetchFailed,
  recommendedTargetUsersFetchSucceeded,
  type fetchSafetyCheckRequest,
  type openFeedbackStatisticRequested,
  type openRawMediaRequested,
  type recommendedTargetUsersFetchRequested,
} from './actions';
import {
  getProfile,
  getRecommendedTargetUsers,
  parseFeedbackStatistic,
  parseProfileResponse,
  parseRecommendedTargetUsers,
  parseSafetyCheck,
  postFeedbackStatistics,
  postOpenRawMedia,
  putSafetyCheck,
} from './api';
import { lookAgain } from './lookAgain';

/** What was done to the member before is no news for whoever opens the next one. */
const resets = [resetLike, resetLookAtMe, resetDirectMessage, resetFavorite, resetBlock];

export function* FetchProfileRequestedSaga(action: ReturnType<typeof fetchProfileRequested>) {
  for (const reset of resets) yield* put(reset());
  const profile = parseProfileResponse(yield* call(getProfile, action));
  yield* put(fetchProfileSucceeded(profile, action.example));
  action.successCallback?.();
}

export function* RecommendedTargetUsersFetchSaga({
  userId,
}: ReturnType<typeof recommendedTargetUsersFetchRequested>) {
  const reply = yield* call(getRecommendedTargetUsers, userId);
  yield* put(recommendedTargetUsersFetchSucceeded(userId, parseRecommendedTargetUsers(reply)));
}

export function* FetchSafetyCheckSaga({
  userId,
  reason,
  onCallback,
}: ReturnType<typeof fetchSafetyCheckRequest>) {
  try {
    const { contents, expireDateAt } = parseSafetyCheck(yield* call(putSafetyCheck, userId, reason));
    yield* put(fetchSafetyCheckSuccess(userId, reason, contents, expireDateAt));
  } catch (error) {
    yield* put(fetchSafetyCheckFailure(userId, refusalOf(error)));
    yield* lookAgain(error, userId);
    onCallback?.(false);
    throw error;
  }
  onCallback?.(true);
}

export function* OpenFeedbackStatisticsSaga({
  targetUserId,
  reason,
  successCallback,
}: ReturnType<typeof openFeedbackStatisticRequested>) {
  try {
    const { feedbackStatistic, expireDateAt } = parseFeedbackStatistic(
      yield* call(postFeedbackStatistics, targetUserId),
    );
    yield* put(openFeedbackStatisticSuccess(targetUserId, reason, feedbackStatistic, expireDateAt));
  } catch (error) {
    yield* put(openFeedbackStatisticFailed(targetUserId, refusalOf(error)));
    yield* lookAgain(error, targetUserId);
    throw error;
  }
  successCallback?.();
}

/** The profile is fetched again, since only the service knows what stands open now. */
export function* OpenRawMediaSaga({
  userId,
  mediaType,
  mediaId,
  successCallback,
}: ReturnType<typeof openRawMediaRequested>) {
  requireSuccess(yield* call(postOpenRawMedia, mediaType, mediaId));
  yield* put(openRawMediaSuccess(userId, mediaType, mediaId));
  yield* put(fetchProfileRequested(userId, false, successCallback));
}

export function* ProfileDetailSaga() {
  yield* onEvery(ActionType.FetchProfileRequest, FetchProfileRequestedSaga, {
    failed: (error, { userId }) => fetchProfileFailed(userId, refusalOf(error)),
  });
  yield* onEvery(ActionType.RecommendedTargetUsersFetchRequested, RecommendedTargetUsersFetchSaga, {
    failed: (error, { userId }) =>
      recommendedTargetUsersFetchFailed(
        userId,
        `Recommended target users not fetched => ${error instanceof Error ? error.message : ''}`,
      ),
  });
  // What may cost points is never sent twice, and never given up for another member's.
  yield* onFirst(ActionType.FetchSafetyCheckRequest, FetchSafetyCheckSaga, { key: ({ userId }) => userId });
  yield* onFirst(ActionType.OpenFeedbackStatisticRequested, OpenFeedbackStatisticsSaga, {
    key: ({ targetUserId }) => targetUserId,
  });
  yield* onFirst(ActionType.OpenRawMediaRequested, OpenRawMediaSaga, {
    key: ({ mediaType, mediaId }) => `${mediaType} ${mediaId}`,
    failed: (error, { userId }) => {
      tellFailure(error);
      return openRawMediaFailed(userId);
    },
  });
}

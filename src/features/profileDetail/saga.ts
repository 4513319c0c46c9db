import { buffers } from 'redux-saga';
import type { UnknownAction } from 'redux';
import { actionChannel, call, flush, put } from 'typed-redux-saga';

import { isRefusal, refusalOf } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { tellFailure, told } from '@/features/errorInterceptor/tellFailure';
import { resetBlock } from '@/features/block/actions';
import { resetDirectMessage } from '@/features/directMessage/actions';
import { resetFavorite } from '@/features/favorite/actions';
import { ActionType as GenreActionType } from '@/features/genreDetail/actions';
import { resetLike } from '@/features/like/actions';
import { showRelation } from '@/features/like/showRelation';
import { resetLookAtMe } from '@/features/lookAtMe/actions';
import { ActionType as MovieActionType } from '@/features/profileMovie/actions';
import { ActionType as ResearchActionType } from '@/features/research/actions';
import { upToDate } from '@/workflow/upToDate';
import { onEvery, onFirst } from '@/workflow/watch';

import {
  ActionType,
  fetchProfileFailed,
  fetchProfileSucceeded,
  fetchSafetyCheckFailure,
  fetchSafetyCheckSuccess,
  openFeedbackStatisticFailed,
  openFeedbackStatisticSuccess,
  openRawMediaFailed,
  openRawMediaSuccess,
  refreshProfileRequested,
  recommendedTargetUsersFetchFailed,
  recommendedTargetUsersFetchSucceeded,
  type fetchProfileRequested,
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
import { openInsight } from './openInsight';

/** What was done to the member before is no news for whoever opens the next one. */
const resets = [resetLike, resetLookAtMe, resetDirectMessage, resetFavorite, resetBlock];

/** What changes a profile besides its own reply. */
const changes = [
  ActionType.UpdateProfile,
  ActionType.FetchSafetyCheckSuccess,
  ActionType.OpenFeedbackStatisticSuccess,
  GenreActionType.TagOpenHistoriesSucceeded,
  MovieActionType.RequestProfileMovieSucceeded,
  ResearchActionType.ResearchUserRequest,
  ResearchActionType.ResearchUserSuccess,
];

export function* FetchProfileRequestedSaga(action: ReturnType<typeof fetchProfileRequested>) {
  const { example, isRefresh, successCallback } = action;
  if (!isRefresh) for (const reset of resets) yield* put(reset());
  const meanwhile = yield* actionChannel(changes, buffers.expanding<UnknownAction>());
  try {
    const profile = parseProfileResponse(
      yield* upToDate(ActionType.OpenRawMediaSuccess, () => getProfile(action)),
    );
    yield* put(fetchProfileSucceeded(profile, example, yield* flush(meanwhile)));
    // Lists learn of a match only here, unless the member's own like made it.
    const { userId, roomId } = profile;
    if (isRefresh && roomId) yield* showRelation(userId, { incomingLike: true, outgoingLike: true, roomId });
  } finally {
    meanwhile.close();
  }
  successCallback?.();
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
    const { contents, expireDateAt } = yield* openInsight(
      userId,
      function* () {
        return parseSafetyCheck(yield* call(putSafetyCheck, userId, reason));
      },
      ({ safetyCheckReason }) => safetyCheckReason === reason,
    );
    yield* put(fetchSafetyCheckSuccess(userId, reason, contents, expireDateAt));
  } catch (error) {
    yield* put(fetchSafetyCheckFailure(userId, refusalOf(error)));
    tellFailure(error);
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
    const { feedbackStatistic, expireDateAt } = yield* openInsight(
      targetUserId,
      function* () {
        return parseFeedbackStatistic(yield* call(postFeedbackStatistics, targetUserId));
      },
      // Women open it with a term of the safety check, men with the picked-up data.
      (profile) => Boolean(profile.safetyCheckReason || profile.pickedUpdataForFree),
    );
    yield* put(openFeedbackStatisticSuccess(targetUserId, reason, feedbackStatistic, expireDateAt));
  } catch (error) {
    yield* put(openFeedbackStatisticFailed(targetUserId, refusalOf(error)));
    tellFailure(error);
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
  yield* put({ ...refreshProfileRequested(userId), successCallback });
}

export function* ProfileDetailSaga() {
  yield* onEvery(ActionType.FetchProfileRequest, FetchProfileRequestedSaga, {
    failed: (error, { userId }) =>
      fetchProfileFailed(userId, isRefusal(error) ? refusalOf(error) : undefined),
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
    failed: told((_, { userId }) => openRawMediaFailed(userId)),
  });
}

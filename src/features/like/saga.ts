import { call, put, select } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { KarteEvent } from '@/features/karte/events';
import { Karte } from '@/features/karte/karte';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { provenBy, provenByAll } from '@/features/profileDetail/provenBy';
import { t } from '@/localization/translate';
import { onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  likeFailed,
  likeInSummaryFailed,
  likeInSummarySucceeded,
  likePrModalFailed,
  likePrModalSucceeded,
  likeSucceeded,
  superLikePrModalFailed,
  superLikePrModalSucceeded,
  type likeInSummaryRequested,
  type likeRequested,
} from './actions';
import {
  parseInSummarySuccessResponse,
  parseLikePrModalSuccessResponse,
  parseSuccessResponse,
  parseSuperLikePrModalSuccessResponse,
  postLike,
  postLikeInSummary,
  postLikePrModal,
  postSuperLikePrModal,
} from './api';
import type { LikeInSummarySuccess } from './records';
import { rememberFirstLike, showRelation } from './showRelation';

/** Gives the room of the match, if the like made one. */
function* send(action: ReturnType<typeof likeRequested>) {
  const { roomId } = yield* makeSure<{ roomId?: string | null }>(
    function* () {
      return parseSuccessResponse(yield* call(postLike, action));
    },
    () => provenBy(action.targetUserId, ({ hasOutgoingLike }) => hasOutgoingLike),
    { costs: true, isOnce: true, where: t('unsure.where.Profile') },
  );
  return roomId ?? undefined;
}

export function* LikeRequestedSaga(action: ReturnType<typeof likeRequested>) {
  const roomId = yield* send(action);
  yield* put(likeSucceeded(roomId, action.targetUserId));
  yield* showRelation(action.targetUserId, { outgoingLike: true, roomId });
  if (roomId) action.onMatch?.(roomId);
  yield* rememberFirstLike();
  const profile = yield* select(myProfileSelector);
  // Without the profile nobody knows the count; a wrong one is worse than none.
  if (profile) {
    Karte.track(KarteEvent.sendLike, { outgoing_relation_count: profile.outcommingRelationsCount + 1 });
  }
}

export function* LikeInSummaryRequestedSaga(action: ReturnType<typeof likeInSummaryRequested>) {
  const { targetUserIds } = action;
  const likes = yield* makeSure<LikeInSummarySuccess>(
    function* () {
      return parseInSummarySuccessResponse(yield* call(postLikeInSummary, action));
    },
    function* () {
      const liked = yield* provenByAll(targetUserIds, ({ hasOutgoingLike }) => hasOutgoingLike);
      return liked && { relations: liked.map((targetUserId) => ({ targetUserId, message: '' })) };
    },
    { costs: true, isOnce: true, where: t('unsure.where.Profile') },
  );
  yield* put(likeInSummarySucceeded(likes));
}

export function* LikePrModalRequestedSaga() {
  yield* put(likePrModalSucceeded(parseLikePrModalSuccessResponse(yield* call(postLikePrModal))));
}

export function* SuperLikePrModalRequestedSaga() {
  const proposed = parseSuperLikePrModalSuccessResponse(yield* call(postSuperLikePrModal));
  yield* put(superLikePrModalSucceeded(proposed));
}

export function* LikeSaga() {
  // A like may cost points: a second tap doesn't send it again.
  yield* onFirst(ActionType.LikeRequest, LikeRequestedSaga, {
    key: ({ targetUserId }) => targetUserId,
    failed: told((refusal, { targetUserId }) => likeFailed(refusal, targetUserId)),
  });
  yield* onFirst(ActionType.LikeInSummaryRequest, LikeInSummaryRequestedSaga, {
    failed: told(likeInSummaryFailed),
  });
  yield* onLatest(ActionType.LikePrModalRequest, LikePrModalRequestedSaga, {
    failed: (error) => likePrModalFailed(refusalOf(error)),
  });
  yield* onLatest(ActionType.SuperLikePrModalRequest, SuperLikePrModalRequestedSaga, {
    failed: (error) => superLikePrModalFailed(refusalOf(error)),
  });
}

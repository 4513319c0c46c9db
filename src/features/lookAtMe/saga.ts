import { call, put } from 'typed-redux-saga';

import { requireSuccess } from '@/api/reply';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { showRelation } from '@/features/like/showRelation';
import { provenBy, provenByAll } from '@/features/profileDetail/provenBy';
import { t } from '@/localization/translate';
import { onFirst } from '@/workflow/watch';

import {
  ActionType,
  lookAtMeFailed,
  lookAtMeSucceeded,
  lookAtMeSummaryFailed,
  lookAtMeSummarySucceeded,
  type lookAtMeRequested,
  type lookAtMeSummaryRequested,
} from './actions';
import { parseSuccessResponse, postSuperLike, putSuperLikes } from './api';

export function* LookAtMeRequestedSaga(action: ReturnType<typeof lookAtMeRequested>) {
  const { targetUserId } = action;
  const { roomId } = yield* makeSure<{ roomId?: string | null }>(
    function* () {
      parseSuccessResponse(yield* call(postSuperLike, action));
      return {};
    },
    () => provenBy(targetUserId, ({ hasOutgoingSuperLike }) => hasOutgoingSuperLike),
    { costs: true, isOnce: true, where: t('unsure.where.Profile') },
  );
  yield* put(lookAtMeSucceeded(targetUserId));
  yield* showRelation(targetUserId, { outgoingSuperLike: true, roomId: roomId ?? undefined });
}

/** The service pays for them. */
export function* LookAtMeSummaryRequestedSaga(action: ReturnType<typeof lookAtMeSummaryRequested>) {
  yield* makeSure<unknown>(
    function* () {
      return requireSuccess(yield* call(putSuperLikes, action));
    },
    () => provenByAll(action.targetUserIds, ({ hasOutgoingSuperLike }) => hasOutgoingSuperLike),
    { isOnce: true, where: t('unsure.where.Profile') },
  );
  yield* put(lookAtMeSummarySucceeded());
}

export function* LookAtMeSaga() {
  // They cost points: each runs to its end, and a second tap doesn't send it again.
  yield* onFirst(ActionType.LookAtMeRequest, LookAtMeRequestedSaga, {
    key: ({ targetUserId }) => targetUserId,
    failed: told((refusal, { targetUserId }) => lookAtMeFailed(refusal, targetUserId)),
  });
  yield* onFirst(ActionType.LookAtMeSummaryRequest, LookAtMeSummaryRequestedSaga, {
    failed: told(lookAtMeSummaryFailed),
  });
}

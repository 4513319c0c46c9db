import { call, delay, put } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { rememberFirstLike, showRelation } from '@/features/like/showRelation';
import { whatWasDone } from '@/features/like/whatWasDone';
import { onFirst } from '@/workflow/watch';

import {
  ActionType,
  freeLikeFailed,
  freeLikeSucceeded,
  resetFreeLike,
  type freeLikeRequested,
} from './actions';
import { postFreeLike } from './api';

export function* FreeLikeRequestedSaga(action: ReturnType<typeof freeLikeRequested>) {
  const { targetUserIds, onSuccessCallback } = action;
  try {
    requireSuccess(yield* call(postFreeLike, action));
  } catch (error) {
    // One request reaches all of them or none.
    yield* whatWasDone(error, targetUserIds[0] ?? 0, ({ hasOutgoingLike }) => hasOutgoingLike);
  }
  yield* put(freeLikeSucceeded(targetUserIds));
  for (const userId of targetUserIds) yield* showRelation(userId, { outgoingLike: true });
  yield* rememberFirstLike();
  onSuccessCallback?.();
  // Screens act on the success: they have to be drawn with it once.
  yield* delay(0);
  yield* put(resetFreeLike());
}

export function* FreeLikeSaga() {
  yield* onFirst(ActionType.FreeLikeRequest, FreeLikeRequestedSaga, {
    key: ({ targetUserIds }) => targetUserIds.join(),
    failed: (error, { targetUserIds }) => {
      tellFailure(error);
      return freeLikeFailed(refusalOf(error), targetUserIds);
    },
  });
}

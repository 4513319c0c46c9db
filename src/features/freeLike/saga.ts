import { call, delay, put } from 'typed-redux-saga';

import { requireSuccess } from '@/api/reply';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { rememberFirstLike, showRelation } from '@/features/like/showRelation';
import { provenByAll } from '@/features/profileDetail/provenBy';
import { t } from '@/localization/translate';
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
  yield* makeSure<object>(
    function* () {
      const reply = yield* call(postFreeLike, action);
      requireSuccess(reply);
      return reply;
    },
    () => provenByAll(targetUserIds, ({ hasOutgoingLike }) => hasOutgoingLike),
    { isOnce: true, where: t('unsure.where.Profile') },
  );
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
    failed: told((refusal, { targetUserIds }) => freeLikeFailed(refusal, targetUserIds)),
  });
}

import { call, put, select } from 'typed-redux-saga';

import { credentialsSelector } from '@/features/login/selectors';
import { onLatest } from '@/workflow/watch';

import { ActionType, unlimitedFreeLikeRequestFailed, unlimitedFreeLikeRequestSucceeded } from './actions';
import { getUnlimitedFreeLike, parseSuccessResponse } from './api';

export function* UnlimitedFreeLikeRequestedSaga() {
  const member = yield* select(credentialsSelector);
  if (!member) return;
  const reply = parseSuccessResponse(yield* call(getUnlimitedFreeLike, member.token, member.country));
  yield* put(
    reply
      ? unlimitedFreeLikeRequestSucceeded(reply.status, reply.remainingSec)
      : unlimitedFreeLikeRequestFailed(),
  );
}

export function* UnlimitedFreeLikeFlowSaga() {
  yield* UnlimitedFreeLikeRequestedSaga();
}

export function* UnlimitedFreeLikeSaga() {
  yield* onLatest(ActionType.UnlimitedFreeLikeRequest, UnlimitedFreeLikeFlowSaga, {
    failed: unlimitedFreeLikeRequestFailed,
  });
}

import { call, put } from 'typed-redux-saga';

import { onLatest } from '@/workflow/watch';

import { ActionType, unlimitedFreeLikeRequestFailed, unlimitedFreeLikeRequestSucceeded } from './actions';
import { getUnlimitedFreeLike, parseSuccessResponse } from './api';

export function* UnlimitedFreeLikeRequestedSaga() {
  const { status, remainingSec } = parseSuccessResponse(yield* call(getUnlimitedFreeLike));
  yield* put(unlimitedFreeLikeRequestSucceeded(status, remainingSec));
}

export function* UnlimitedFreeLikeFlowSaga() {
  yield* UnlimitedFreeLikeRequestedSaga();
}

export function* UnlimitedFreeLikeSaga() {
  yield* onLatest(ActionType.UnlimitedFreeLikeRequest, UnlimitedFreeLikeFlowSaga, {
    failed: unlimitedFreeLikeRequestFailed,
  });
}

import { call, put } from 'typed-redux-saga';

import { onLatest } from '@/workflow/watch';

import { ActionType, fetchforceLikeListRequestFailed, fetchForceLikeListSucceeded } from './actions';
import { getForceLikeList, parsedForceLikeListResponse } from './api';

export function* ForceLikeListRequestSaga() {
  const { rows, displayCount } = parsedForceLikeListResponse(yield* call(getForceLikeList));
  yield* put(fetchForceLikeListSucceeded(rows, displayCount));
}

export function* ForceLikeSaga() {
  const requests = [ActionType.FetchForceLikeListRequest, ActionType.RefreshForceLikeList];
  yield* onLatest(requests, ForceLikeListRequestSaga, { failed: fetchforceLikeListRequestFailed });
}

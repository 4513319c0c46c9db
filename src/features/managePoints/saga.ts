import { call, put } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchManagePointsFailed,
  fetchManagePointsRequested,
  fetchManagePointsSucceeded,
} from './actions';
import { getManagePoints, parseManagePointsResponse } from './api';

export function* FetchManagePointsRequestedSaga() {
  const reply = yield* call(getManagePoints);
  yield* put(fetchManagePointsSucceeded(parseManagePointsResponse(reply)));
}

export function* ManagePointsSaga() {
  yield* onLatest(ActionType.FetchManagePointRequest, FetchManagePointsRequestedSaga, {
    failed: (error) => fetchManagePointsFailed(refusalOf(error)),
  });
  yield* put(fetchManagePointsRequested());
}

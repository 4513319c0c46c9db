import { call, put, select } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { credentialsSelector } from '@/features/login/selectors';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchManagePointsFailed,
  fetchManagePointsRequested,
  fetchManagePointsSucceeded,
} from './actions';
import { getManagePoints, parseManagePointsResponse } from './api';

export function* FetchManagePointsRequestedSaga() {
  const member = yield* select(credentialsSelector);
  if (!member) return;
  const points = parseManagePointsResponse(yield* call(getManagePoints, member.token, member.country));
  yield* put(points ? fetchManagePointsSucceeded(points) : fetchManagePointsFailed());
}

export function* ManagePointsSaga() {
  yield* onLatest(ActionType.FetchManagePointRequest, FetchManagePointsRequestedSaga, {
    failed: (error) => fetchManagePointsFailed(refusalOf(error)),
  });
  yield* put(fetchManagePointsRequested());
}

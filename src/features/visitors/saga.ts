import { call, put, select } from 'typed-redux-saga';

import { onLatest } from '@/workflow/watch';

import { ActionType, fetchVisitorListFailed, fetchVisitorListSucceeded } from './actions';
import { getVisitors, parseVistorListResponse } from './api';
import { pageNumberSelector } from './selectors';

export function* VisitorListRequestSaga() {
  const page = yield* select(pageNumberSelector);
  const { visitorList, sent } = parseVistorListResponse(yield* call(getVisitors, page));
  yield* put(fetchVisitorListSucceeded(visitorList, sent));
}

export function* VisitorsSaga() {
  const requests = [ActionType.FetchVisitorListRequest, ActionType.RefreshVisitorList];
  yield* onLatest(requests, VisitorListRequestSaga, { failed: fetchVisitorListFailed });
}

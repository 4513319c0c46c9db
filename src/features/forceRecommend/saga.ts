import { call, put, select } from 'typed-redux-saga';

import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchForceRecommendFailedAction,
  fetchForceRecommendSucceededAction,
  incrementPageNumberAction,
  resetPageNumberAction,
} from './actions';
import { getForceRecommend, parseForceRecommendUsers } from './api';
import { pageNumberSelector } from './selectors';

/** Walks through the pages; after the last one comes the first. */
export function* ForceRecommendRequestedSaga() {
  const page = yield* select(pageNumberSelector);
  const response = parseForceRecommendUsers(yield* call(getForceRecommend, page));
  const isLast = response.totalCount <= response.sent + (page - 1) * response.dispCount;
  yield* put(isLast ? resetPageNumberAction() : incrementPageNumberAction());
  yield* put(fetchForceRecommendSucceededAction(response));
}

export function* ForceRecommendSaga() {
  const requests = [ActionType.FetchForceRecommendRequest, ActionType.RefreshForceRecommend];
  yield* onLatest(requests, ForceRecommendRequestedSaga, { failed: fetchForceRecommendFailedAction });
}

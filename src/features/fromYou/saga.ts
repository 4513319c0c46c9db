import { call, put, select } from 'typed-redux-saga';

import { onLatest } from '@/workflow/watch';

import { ActionType, fetchfromYouListRequestFailed, fetchFromYouListSucceeded } from './actions';
import { getFromYouList, parsedFromYouListResponse } from './api';
import { pageNumberSelector } from './selectors';

export function* FromYouListRequestSaga() {
  const page = yield* select(pageNumberSelector);
  const { rows, displayCount, sent } = parsedFromYouListResponse(yield* call(getFromYouList, page));
  yield* put(fetchFromYouListSucceeded(rows, displayCount, sent));
}

export function* FromYouSaga() {
  const requests = [ActionType.FetchFromYouListRequest, ActionType.RefreshFromYouList];
  yield* onLatest(requests, FromYouListRequestSaga, { failed: fetchfromYouListRequestFailed });
}

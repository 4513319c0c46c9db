import { call, put, select } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { onLatest } from '@/workflow/watch';

import { ActionType, skipListReceived, skipListRequestFailed } from './actions';
import { getSkipList, parsedSkipListResponse } from './api';
import { pageNumberSelector } from './selectors';

export function* SkipListRequestSaga() {
  const page = yield* select(pageNumberSelector);
  const { rows, displayCount, sent } = parsedSkipListResponse(yield* call(getSkipList, page));
  yield* put(skipListReceived(rows, displayCount, sent));
}

export function* SkipSaga() {
  yield* onLatest(ActionType.SkipListRequested, SkipListRequestSaga, {
    failed: (error) => skipListRequestFailed(refusalOf(error)),
  });
}

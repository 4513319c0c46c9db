/*
 * Loads one page of the blocked members. A request and a refresh share the saga: the reducer has
 * handled either before the saga runs, so the page number in the state already fits.
 */
import { call, put, select } from 'typed-redux-saga';

import { onLatest } from '@/workflow/watch';

import { ActionType, fetchBlocksFailed, fetchBlocksSucceeded } from './actions';
import { getBlocks, parseBlocksResponse } from './api';
import { pageNumberSelector } from './selectors';

export function* FetchBlocksRequestedSaga() {
  const page = yield* select(pageNumberSelector);
  const { rows, sent } = parseBlocksResponse(yield* call(getBlocks, page));
  yield* put(fetchBlocksSucceeded(rows, sent));
}

export function* BlockListSaga() {
  const requests = [ActionType.FetchBlocksRequest, ActionType.RefreshBlocks];
  yield* onLatest(requests, FetchBlocksRequestedSaga, { failed: fetchBlocksFailed });
}

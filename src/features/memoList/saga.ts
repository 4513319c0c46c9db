import { call, put, select } from 'typed-redux-saga';

import { fetchMemoList, parseFetchMemoListResponse } from '@/features/memo/api';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchMemoListFailed,
  fetchMemoListSucceeded,
  type fetchMemoListRequested,
  type refreshMemoList,
} from './actions';
import { pageNumberSelector } from './selectors';

export function* FetchMemoListRequestSaga({
  categoryId,
}: ReturnType<typeof fetchMemoListRequested | typeof refreshMemoList>) {
  const page = yield* select(pageNumberSelector);
  const { rows, sent } = parseFetchMemoListResponse(yield* call(fetchMemoList, page, categoryId));
  yield* put(fetchMemoListSucceeded(rows, sent));
}

export function* MemoListSaga() {
  yield* onLatest([ActionType.FetchMemoListRequest, ActionType.RefreshMemoList], FetchMemoListRequestSaga, {
    failed: fetchMemoListFailed,
  });
}

import dayjs from 'dayjs';
import { call, put } from 'typed-redux-saga';

import { isUnclear } from '@/api/envelope';
import { UnexpectedReply } from '@/api/record';
import { requireSuccess } from '@/api/reply';
import { told } from '@/features/errorInterceptor/tellFailure';
import { updateMemoListItem } from '@/features/memoList/actions';
import { onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  deleteMemoSucceeded,
  fetchMemoCategoriesFailed,
  fetchMemoCategoriesSucceeded,
  fetchMemoFailed,
  fetchMemoSucceeded,
  saveMemoFailed,
  saveMemoSucceeded,
  type deleteMemoRequested,
  type fetchMemoRequested,
  type saveMemoRequested,
} from './actions';
import {
  deleteMemo,
  fetchMemo,
  fetchMemoCategories,
  parseFetchMemoCategoriesResponse,
  parseFetchMemoListResponse,
  saveMemo,
  updatedAtFormat,
} from './api';

export function* FetchMemoCategoriesRequestSaga() {
  const categories = parseFetchMemoCategoriesResponse(yield* call(fetchMemoCategories));
  if (categories.length === 0) throw new UnexpectedReply('list of memo categories');
  yield* put(fetchMemoCategoriesSucceeded(categories));
}

function* memoAbout(userId: number) {
  const { rows, sent } = parseFetchMemoListResponse(yield* call(fetchMemo, userId));
  // One that can't be read is there all the same.
  if (rows.length === 0 && sent > 0) throw new UnexpectedReply('memo');
  yield* put(fetchMemoSucceeded(userId, rows[0]));
  return rows[0];
}

export function* FetchMemoRequestSaga({ userId }: ReturnType<typeof fetchMemoRequested>) {
  yield* memoAbout(userId);
}

export function* SaveMemoRequestSaga(save: ReturnType<typeof saveMemoRequested>) {
  const { userId, memoId, categoryId = null, body } = save;
  try {
    requireSuccess(yield* call(saveMemo, save));
  } catch (error) {
    if (!isUnclear(error) || save.saveType === 'update') throw error;
    // It may be there by now, and mustn't be made twice.
    const memo = yield* memoAbout(userId);
    if (memo?.body !== body) throw error;
  }
  if (memoId !== undefined) {
    yield* put(updateMemoListItem(memoId, { categoryId, body, updatedAt: dayjs().format(updatedAtFormat) }));
  }
  yield* put(saveMemoSucceeded(userId));
}

export function* DeleteMemoRequestSaga({ memoId }: ReturnType<typeof deleteMemoRequested>) {
  requireSuccess(yield* call(deleteMemo, memoId));
  yield* put(deleteMemoSucceeded(memoId));
}

export function* MemoSaga() {
  yield* onLatest(ActionType.FetchMemoCategoriesRequest, FetchMemoCategoriesRequestSaga, {
    failed: fetchMemoCategoriesFailed,
  });
  yield* onLatest(ActionType.FetchMemoRequest, FetchMemoRequestSaga, {
    failed: (_, { userId }) => fetchMemoFailed(userId),
  });
  yield* onFirst(ActionType.SaveMemoRequest, SaveMemoRequestSaga, {
    key: ({ userId }) => userId,
    failed: told((_, { userId }) => saveMemoFailed(userId)),
  });
  yield* onFirst(ActionType.DeleteMemoRequest, DeleteMemoRequestSaga, {
    key: ({ memoId }) => memoId,
    failed: told(),
  });
}

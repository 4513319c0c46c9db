/*
 * Fetches, saves and deletes memos and puts the outcome as actions. `memoAbout` does the reading
 * for all three: it opens a memo, and it proves a creation or a deletion whose answer was lost. As
 * it also puts what it finds, such a check refreshes the open memo too. A changed memo is patched
 * in the list from what was sent, without fetching the list again.
 */
import dayjs from 'dayjs';
import { call, put } from 'typed-redux-saga';

import { UnexpectedReply } from '@/api/record';
import { requireSuccess } from '@/api/reply';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { updateMemoListItem } from '@/features/memoList/actions';
import { t } from '@/localization/translate';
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
  // An empty list counts as a failure, so the categories already in the store are not replaced by
  // none.
  if (categories.length === 0) throw new UnexpectedReply('list of memo categories');
  yield* put(fetchMemoCategoriesSucceeded(categories));
}

/**
 * Returns the memo, or undefined if there is none. With nothing sent, success is put without a
 * memo and one may be created. With one sent but none readable it throws, as the member would
 * otherwise be offered to create a second.
 */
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
  // A missing category becomes null, the form in which a memo in the list holds it. The request
  // still gets `save` as it came.
  const { saveType, userId, memoId, categoryId = null, body } = save;
  const make = function* () {
    return requireSuccess(yield* call(saveMemo, save));
  };
  const look = function* () {
    // The same text proves that the memo was made. Otherwise false is turned into undefined, which
    // stands for no proof, as it does when there is no memo at all.
    return (yield* memoAbout(userId))?.body === body || undefined;
  };
  // Only a new one mustn't be made twice.
  if (saveType === 'update') yield* make();
  else yield* makeSure<true>(make, look, { isOnce: true, where: t('unsure.where.Memos') });
  // A new memo comes without an id, so there is no row in the list to change.
  if (memoId !== undefined) {
    // The time is that of the phone, as the service's own isn't read after an update.
    yield* put(updateMemoListItem(memoId, { categoryId, body, updatedAt: dayjs().format(updatedAtFormat) }));
  }
  yield* put(saveMemoSucceeded(userId));
}

export function* DeleteMemoRequestSaga({ memoId, userId }: ReturnType<typeof deleteMemoRequested>) {
  yield* makeSure<true>(
    function* () {
      return requireSuccess(yield* call(deleteMemo, memoId));
    },
    function* () {
      // No memo at all, or one with another id, proves the deletion: undefined !== 5 is true. If
      // memo 5 is still there, the result is undefined and nothing is proven.
      return (yield* memoAbout(userId))?.id !== memoId || undefined;
    },
    { isOnce: true, where: t('unsure.where.Memos') },
  );
  yield* put(deleteMemoSucceeded(memoId));
}

export function* MemoSaga() {
  yield* onLatest(ActionType.FetchMemoCategoriesRequest, FetchMemoCategoriesRequestSaga, {
    failed: fetchMemoCategoriesFailed,
  });
  yield* onLatest(ActionType.FetchMemoRequest, FetchMemoRequestSaga, {
    // The failure names the member of its own request, so it can't mark the memo of another one as
    // failed.
    failed: (_, { userId }) => fetchMemoFailed(userId),
  });
  yield* onFirst(ActionType.SaveMemoRequest, SaveMemoRequestSaga, {
    // Saves are told apart by member: one about member 7 doesn't keep one about member 9 from
    // being sent.
    key: ({ userId }) => userId,
    failed: told((_, { userId }) => saveMemoFailed(userId)),
  });
  yield* onFirst(ActionType.DeleteMemoRequest, DeleteMemoRequestSaga, {
    // Here the memo is the key, so a second tap on the same one is dropped while others can be
    // deleted meanwhile.
    key: ({ memoId }) => memoId,
    failed: told(),
  });
}

import type { Memo } from '@/features/memo/records';
import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  FetchMemoListRequest: 'FetchMemoListRequest',
  FetchMemoListFailure: 'FetchMemoListFailure',
  FetchMemoListSuccess: 'FetchMemoListSuccess',
  RefreshMemoList: 'RefreshMemoList',
  UpdateMemoListItem: 'UpdateMemoListItem',
  ResetMemoList: 'ResetMemoList',
} as const;

/** The next page of one category, or of all memos. */
export const fetchMemoListRequested = (categoryId?: number) => ({
  type: ActionType.FetchMemoListRequest,
  categoryId,
});
export const fetchMemoListFailed = () => ({ type: ActionType.FetchMemoListFailure });
/** `sent` counts the memos that were left out as unreadable, too. */
export const fetchMemoListSucceeded = (memoList: readonly Memo[], sent = memoList.length) => ({
  type: ActionType.FetchMemoListSuccess,
  memoList,
  sent,
});
export const refreshMemoList = (categoryId?: number) => ({ type: ActionType.RefreshMemoList, categoryId });
export const updateMemoListItem = (memoId: number, updateMemoParams: Partial<Memo>) => ({
  type: ActionType.UpdateMemoListItem,
  memoId,
  updateMemoParams,
});
export const resetMemoList = () => ({ type: ActionType.ResetMemoList });

export type MemoListAction = ActionsOf<typeof import('./actions')>;

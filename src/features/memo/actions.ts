/*
 * Defines the actions for the open memo, the categories, saving and deletion. What is fetched or
 * saved about a member carries that member's `userId` from request to answer. By it the reducer
 * tells whether an answer belongs to the open memo, and which save has ended.
 */
import type { ActionsOf } from '@/workflow/actionsOf';

import type { Memo, MemoCategory } from './records';

/**
 * Deletion has no failure action: the saga tells the member and the state stays as it was.
 */
export const ActionType = {
  FetchMemoCategoriesRequest: 'FetchMemoCategoriesRequest',
  FetchMemoCategoriesFailure: 'FetchMemoCategoriesFailure',
  FetchMemoCategoriesSuccess: 'FetchMemoCategoriesSuccess',
  FetchMemoRequest: 'FetchMemoRequest',
  FetchMemoFailure: 'FetchMemoFailure',
  FetchMemoSuccess: 'FetchMemoSuccess',
  SaveMemoRequest: 'SaveMemoRequest',
  SaveMemoFailure: 'SaveMemoFailure',
  SaveMemoSuccess: 'SaveMemoSuccess',
  ResetMemo: 'ResetMemo',
  DeleteMemoRequest: 'DeleteMemoRequest',
  DeleteMemoSuccess: 'DeleteMemoSuccess',
} as const;

export const fetchMemoCategoriesRequested = () => ({ type: ActionType.FetchMemoCategoriesRequest });
export const fetchMemoCategoriesFailed = () => ({ type: ActionType.FetchMemoCategoriesFailure });
export const fetchMemoCategoriesSucceeded = (memoCategories: readonly MemoCategory[]) => ({
  type: ActionType.FetchMemoCategoriesSuccess,
  memoCategories,
});

/** Opens the memo about a member. Answers about another one change nothing. */
export const fetchMemoRequested = (userId: number) => ({ type: ActionType.FetchMemoRequest, userId });
export const fetchMemoFailed = (userId: number) => ({ type: ActionType.FetchMemoFailure, userId });
/** Without a memo there is none yet. */
export const fetchMemoSucceeded = (userId: number, myMemo?: Memo) => ({
  type: ActionType.FetchMemoSuccess,
  userId,
  myMemo,
});

/**
 * With 'create' the service is sent `userId`; with 'update' it is sent `memoId`, which must then
 * be given. `userId` is needed even so, to mark the save as under way and to end it.
 */
export interface MemoSave {
  saveType: 'create' | 'update';
  /** The member whom the memo is about. */
  userId: number;
  /** Of the memo that is changed. */
  memoId?: number;
  categoryId?: number;
  body: string;
}
/**
 * The fields lie flat beside `type`, so the saga can hand the whole action to `saveMemo` as a
 * `MemoSave`.
 */
export const saveMemoRequested = (save: MemoSave) => ({ type: ActionType.SaveMemoRequest, ...save });
export const saveMemoFailed = (userId: number) => ({ type: ActionType.SaveMemoFailure, userId });
export const saveMemoSucceeded = (userId: number) => ({ type: ActionType.SaveMemoSuccess, userId });
/**
 * Closes the memo. The categories and the list of saves under way survive it.
 */
export const resetMemo = () => ({ type: ActionType.ResetMemo });

/**
 * `userId` comes along because the service is asked for a memo by member, and the saga may have to
 * look whether this one is still there.
 */
export const deleteMemoRequested = ({ id, userId }: Pick<Memo, 'id' | 'userId'>) => ({
  type: ActionType.DeleteMemoRequest,
  memoId: id,
  userId,
});
export const deleteMemoSucceeded = (memoId: number) => ({ type: ActionType.DeleteMemoSuccess, memoId });

/**
 * Built from the creators above, so a new creator becomes part of it by itself.
 */
export type MemoAction = ActionsOf<typeof import('./actions')>;

/*
 * Reads the open memo, its standing and its saving.
 */
import type { RootState } from '@/store/rootReducer';

export const memoStandingSelector = (state: RootState) => state.memo.standing;
/**
 * True only for the open memo: with `saving` [7] and member 9 open it is false.
 */
export const requestingSelector = ({ memo }: RootState) =>
  memo.saving.some((userId) => userId === memo.userId);
export const saveSucceededSelector = (state: RootState) => state.memo.saveSucceeded;
export const memoCategoriesSelector = (state: RootState) => state.memo.memoCategories;
export const myMemoSelector = (state: RootState) => state.memo.myMemo;

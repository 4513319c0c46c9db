import type { RootState } from '@/store/rootReducer';

export const memoStandingSelector = (state: RootState) => state.memo.standing;
export const requestingSelector = (state: RootState) => state.memo.requesting;
export const saveSucceededSelector = (state: RootState) => state.memo.saveSucceeded;
export const memoCategoriesSelector = (state: RootState) => state.memo.memoCategories;
export const myMemoSelector = (state: RootState) => state.memo.myMemo;

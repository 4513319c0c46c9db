import type { RootState } from '@/store/rootReducer';

export const memoListSelector = (state: RootState) => state.memoList.memoList;
export const pageNumberSelector = (state: RootState) => state.memoList.pageNumber;

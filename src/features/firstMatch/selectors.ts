import type { RootState } from '@/store/rootReducer';

export const isMatchedSelector = (state: RootState) => state.firstMatch.isMatched;
export const dontDisplayNextTimeSelector = (state: RootState) => state.firstMatch.dontDisplayNextTime;

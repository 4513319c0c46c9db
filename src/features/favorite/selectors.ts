import type { RootState } from '@/store/rootReducer';

/** Each tells whom it is about. */
export const requestingSelector = (state: RootState) => state.favorite.requesting;
export const completionSelector = (state: RootState) => state.favorite.completion;

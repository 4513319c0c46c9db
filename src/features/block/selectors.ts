import type { RootState } from '@/store/rootReducer';

/** Each tells whom it is about. */
export const requestingSelector = (state: RootState) => state.block.requesting;
export const blockCategoriesSelector = (state: RootState) => state.block.reasons;
export const completionSelector = (state: RootState) => state.block.completion;

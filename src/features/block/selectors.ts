import type { RootState } from '@/store/rootReducer';

export const requestingSelector = (state: RootState) => state.block.requesting !== undefined;
export const blockCategoriesSelector = (state: RootState) => state.block.blockCategories;
export const completionSelector = (state: RootState) => Boolean(state.block.completion);

import type { RootState } from '@/store/rootReducer';

export const dateAreaListItemsSelector = (state: RootState) => state.dateArea.listItems;
export const dateAreaRequestingSelector = (state: RootState) => state.dateArea.requesting;

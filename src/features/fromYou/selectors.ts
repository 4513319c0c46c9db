import type { RootState } from '@/store/rootReducer';
import { joined } from '@/workflow/pages';

export const pageNumberSelector = (state: RootState) => state.fromYou.pageNumber;
export const fromYouListSelector = (state: RootState) => joined(state.fromYou.fromYouList);
export const requestingSelector = (state: RootState) => state.fromYou.requesting;
export const isFinishedPagingSelector = (state: RootState) => state.fromYou.isFinishedPaging;
export const refreshingSelector = (state: RootState) => state.fromYou.refreshing;

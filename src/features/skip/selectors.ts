import type { RootState } from '@/store/rootReducer';
import { joined } from '@/workflow/pages';

export const pageNumberSelector = (state: RootState) => state.skip.pageNumber;
export const skipListSelector = (state: RootState) => joined(state.skip.skipList);
export const isRequestingSkipListSelector = (state: RootState) => state.skip.requesting;
export const isFinishedPagingSelector = (state: RootState) => state.skip.isFinishedPaging;

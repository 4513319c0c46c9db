import type { RootState } from '@/store/rootReducer';
import { joined } from '@/workflow/pages';

export const forceLikeListSelector = (state: RootState) => joined(state.forceLike.forceLikeList);
export const requestingSelector = (state: RootState) => state.forceLike.requesting;

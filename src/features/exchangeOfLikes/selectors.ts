import type { RootState } from '@/store/rootReducer';

export const requestingSelector = (state: RootState) => state.exchangeOfLikes.requesting;
export const postErrorSelector = (state: RootState) => state.exchangeOfLikes.error;

import type { RootState } from '@/store/rootReducer';

export const requestingSelector = (state: RootState) => Boolean(state.favorite.requesting);
export const completionSelector = (state: RootState) => Boolean(state.favorite.completion);

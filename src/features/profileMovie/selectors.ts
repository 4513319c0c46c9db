import type { RootState } from '@/store/rootReducer';

export const profileMovieSelector = (state: RootState) => state.profileMovie;

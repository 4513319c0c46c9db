import type { RootState } from '@/store/rootReducer';

export const pageNumberSelector = (state: RootState) => state.profileMovies.pageNumber;
/** Page by page. */
export const profileMoviesSelector = (state: RootState) => state.profileMovies.profileMovieGalley;
export const isFinishedPagingSelector = (state: RootState) => state.profileMovies.isFinishedPaging;
export const requestingSelector = (state: RootState) => state.profileMovies.requesting;
export const failedSelector = (state: RootState) => state.profileMovies.failed;

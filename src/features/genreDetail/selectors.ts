import type { RootState } from '@/store/rootReducer';

export const genreDetailSelector = (state: RootState) => state.genreDetail;
export const openingSelector = (state: RootState) => state.genreDetail.opening;
export const participantListSelector = (state: RootState) => state.genreDetail.participantList;
export const requestingSelector = (state: RootState) => state.genreDetail.requesting;
export const refreshingSelector = (state: RootState) => state.genreDetail.refreshing;
export const pageNumberSelector = (state: RootState) => state.genreDetail.pageNumber;
export const isFinishedPagingSelector = (state: RootState) => state.genreDetail.isFinishedPaging;
export const tagOpenRequestingSelector = (state: RootState) => state.genreDetail.tagOpenRequesting;

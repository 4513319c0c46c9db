import type { RootState } from '@/store/rootReducer';

export const fetchedUsersSelector = (state: RootState) => state.forceRecommend.fetchedUsers;
export const fetchingUserSelector = (state: RootState) => state.forceRecommend.fetchingUser;
export const failedFetchUserSelector = (state: RootState) => state.forceRecommend.failedFetchUser;
export const pageNumberSelector = (state: RootState) => state.forceRecommend.pageNumber;
export const refreshingSelector = (state: RootState) => state.forceRecommend.refreshing;
export const totalCountSelector = (state: RootState) => state.forceRecommend.totalCount;

import type { RootState } from '@/store/rootReducer';
import { joinedSections } from '@/workflow/pages';

export const pageNumberSelector = (state: RootState) => state.likes.pageNumber;
/** All that have arrived, by period. */
export const likesListSelector = (state: RootState) => joinedSections(state.likes.likesList, 'sectionType');
export const isRequestingLikesListSelector = (state: RootState) => state.likes.requesting;
export const refreshingSelector = (state: RootState) => state.likes.refreshing;
export const isFinishedPagingSelector = (state: RootState) => state.likes.isFinishedPaging;

export const unreadLikesCountSelector = (state: RootState) => state.likes.unreadLikesCount ?? 0;
export const isRequestingSkipSelector = (state: RootState) => state.likes.skipRequesting;
export const targetUserIdSelector = (state: RootState) => state.likes.targetUserId;
export const firstLikeSelector = (state: RootState) => state.likes.firstLike;

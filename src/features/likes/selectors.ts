import type { RootState } from '@/store/rootReducer';

export const unreadLikesCountSelector = (state: RootState) => state.likes.unreadLikesCount ?? 0;
export const firstLikeSelector = (state: RootState) => state.likes.firstLike;

import type { RootState } from '@/store/rootReducer';

export const requestingSelector = (state: RootState) => Boolean(state.freeLike.requesting);
/** Whether this member's button has to wait: for a like of their own, or for one to several members. */
export const isFreeLikingSelector = (userId: number) => (state: RootState) =>
  state.freeLike.underWay.some((members) => members.length > 1 || members.includes(userId));
export const completionSelector = (state: RootState) => Boolean(state.freeLike.completion);
/** Whether a like that has just arrived was for this member. */
export const hasJustFreeLikedSelector = (userId: number) => (state: RootState) =>
  completionSelector(state) && likedUserIdsSelector(state).includes(userId);
export const targetUserIdsSelector = (state: RootState) => state.freeLike.targetUserIds;
export const likedUserIdsSelector = (state: RootState) => state.freeLike.freeLikedUserIds;

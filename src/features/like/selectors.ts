import type { RootState } from '@/store/rootReducer';

import type { LikePrModalProfile, SuperLikePrModalProfile } from './records';

const nobodyForLike: readonly LikePrModalProfile[] = [];
const nobodyForSuperLike: readonly SuperLikePrModalProfile[] = [];

export const requestingSelector = (state: RootState) => Boolean(state.like.requesting);
/** Whether a like for this member is under way. */
export const isLikingSelector = (userId: number) => (state: RootState) =>
  state.like.underWay.includes(userId);
export const completionSelector = (state: RootState) => Boolean(state.like.completion);
export const targetUserIdSelector = (state: RootState) => state.like.targetUserId ?? null;

export const visibleSelector = (state: RootState) => state.like.visible;
export const likeWithMessageFormPropSelector = (state: RootState) => state.like.likeWithMessageFormProp;

export const isLikingInSummarySelector = (state: RootState) => Boolean(state.like.isLikingInSummary);
export const likeInSummarySuccessSelector = (state: RootState) => state.like.likeInSummarySuccess;
export const likePrModalProfilesSelector = (state: RootState) =>
  state.like.likePrModalProfiles ?? nobodyForLike;
export const enableSuperLikeModalSelector = (state: RootState) => state.like.enableSuperLikeModal;
export const superLikePrModalProfilesSelector = (state: RootState) =>
  state.like.superLikePrModalProfiles ?? nobodyForSuperLike;

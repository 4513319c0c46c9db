import type { RootState } from '@/store/rootReducer';

import type { UnparsedDailyPickupUsers } from './records';

const nobody: readonly UnparsedDailyPickupUsers[] = [];

export const skipRequestingSelector = (state: RootState) => state.dailyPickup.skipRequesting;
export const interruptRequestingSelector = (state: RootState) => state.dailyPickup.interruptRequesting;
/** The member has pressed, and the deck is about to open. */
export const reopenRequestingSelector = (state: RootState) => state.dailyPickup.reopenRequesting;
export const fetchDailyPickupUserProfilesSelector = (state: RootState) => state.dailyPickup.userProfiles;
export const showButtonTypeSelector = (state: RootState) => state.dailyPickup.showButtonType;
export const isShowButtonComingSelector = (state: RootState) => state.dailyPickup.showButtonRequesting;
export const hasShowButtonFailedSelector = (state: RootState) => state.dailyPickup.showButtonFailed;

export const dilyLikeRecommendUserProfilesSelector = (state: RootState) =>
  state.dailyPickup.likeRecommend.userProfiles ?? nobody;
export const dailyLikeRecommendRequestingSelector = (state: RootState) =>
  state.dailyPickup.likeRecommend.fetchRequesting;
export const dailyLikeRecommendFailedSelector = (state: RootState) =>
  state.dailyPickup.likeRecommend.fetchFailed;
export const dailyLikeRecommendLikeCompletionSelector = (state: RootState) =>
  state.dailyPickup.likeRecommend.likeCompletion;

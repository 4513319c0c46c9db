import type { RootState } from '@/store/rootReducer';

import type { UnparsedDailyPickupUsers } from './records';

const nobody: readonly UnparsedDailyPickupUsers[] = [];

export const skipRequestingSelector = (state: RootState) => state.dailyPickup.skipRequesting;
export const interruptRequestingSelector = (state: RootState) => state.dailyPickup.interruptRequesting;
export const reopenRequestingSelector = (state: RootState) => state.dailyPickup.reopenRequesting;
export const fetchRequestingSelector = (state: RootState) => state.dailyPickup.fetchRequesting;
export const skipCompletionSelector = (state: RootState) => state.dailyPickup.skipCompletion;
export const fetchDailyPickupUserProfilesSelector = (state: RootState) => state.dailyPickup.userProfiles;
export const pickupUserMaxSelector = (state: RootState) => state.dailyPickup.pickupUserMax;
export const likedCountSelector = (state: RootState) => state.dailyPickup.likedCount;
export const skippedCountSelector = (state: RootState) => state.dailyPickup.skippedCount;
export const finishedCurrentPhaseSelector = (state: RootState) => state.dailyPickup.finishedCurrentPhase;
export const showOpenNextPhaseAlertSelector = (state: RootState) => state.dailyPickup.showOpenNextPhaseAlert;
export const needOpenPhaseRelationPointSelector = (state: RootState) =>
  state.dailyPickup.needOpenPhaseRelationPoint;
export const defaultDailyPickupUserMaxSelector = (state: RootState) =>
  state.dailyPickup.defaultDailyPickupUserMax;
export const showButtonTypeSelector = (state: RootState) => state.dailyPickup.showButtonType;

export const dilyLikeRecommendUserProfilesSelector = (state: RootState) =>
  state.dailyPickup.likeRecommend.userProfiles ?? nobody;
export const dailyLikeRecommendRequestingSelector = (state: RootState) =>
  state.dailyPickup.likeRecommend.fetchRequesting;
export const dailyLikeRecommendLikeCompletionSelector = (state: RootState) =>
  state.dailyPickup.likeRecommend.likeCompletion;

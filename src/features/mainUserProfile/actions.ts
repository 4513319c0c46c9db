import type { ActionsOf } from '@/workflow/actionsOf';

import type { BannerImage, MyProfile } from './records';

export const ActionType = {
  FetchMyProfileRequested: 'FetchMyProfileRequested',
  FetchMyProfileSuccess: 'FetchMyProfileSuccess',
  FetchMyProfileFailure: 'FetchMyProfileFailure',
  FetchUnreadNotificationRequested: 'FetchUnreadNotificationRequested',
  FetchUnreadNotificationSuccess: 'FetchUnreadNotificationSuccess',
  FetchUnreadNotificationFailure: 'FetchUnreadNotificationFailure',
  FetchUnreadVisitorRequested: 'FetchUnreadVisitorRequested',
  FetchUnreadVisitorSuccess: 'FetchUnreadVisitorSuccess',
  FetchUnreadVisitorFailure: 'FetchUnreadVisitorFailure',
  FetchBannerRequested: 'FetchBannerRequested',
  FetchBannerSuccess: 'FetchBannerSuccess',
  FetchBannerFailure: 'FetchBannerFailure',
  SetUnreadVisitorCount: 'SetUnreadVisitorCount',
  SetIsAlreadyLiked: 'SetIsAlreadyLiked',
  RefreshMyProfile: 'RefreshMyProfile',
  UpdateCallAllow: 'UpdateCallAllow',
  SetVisibleGoldMemberPrModal: 'SetVisibleGoldMemberPrModal',
} as const;

/** `isQuiet`: after something else whose own trouble is told. */
export const fetchMyProfileRequested = (isQuiet?: boolean) => ({
  type: ActionType.FetchMyProfileRequested,
  isQuiet,
});
export const fetchMyProfileSuccess = (myProfile: MyProfile) => ({
  type: ActionType.FetchMyProfileSuccess,
  myProfile,
});
export const fetchMyProfileFailed = () => ({ type: ActionType.FetchMyProfileFailure });

export const fetchUnreadNotificationRequested = () => ({ type: ActionType.FetchUnreadNotificationRequested });
export const fetchUnreadNotificationSuccess = (unreadNotificationCount: number) => ({
  type: ActionType.FetchUnreadNotificationSuccess,
  unreadNotificationCount,
});
export const fetchUnreadNotificationFailed = () => ({ type: ActionType.FetchUnreadNotificationFailure });

export const fetchUnreadVisitorRequested = () => ({ type: ActionType.FetchUnreadVisitorRequested });
export const fetchUnreadVisitorSuccess = (unreadVisitorCount: number) => ({
  type: ActionType.FetchUnreadVisitorSuccess,
  unreadVisitorCount,
});
export const fetchUnreadVisitorFailed = () => ({ type: ActionType.FetchUnreadVisitorFailure });

export const fetchBannerRequested = () => ({ type: ActionType.FetchBannerRequested });
export const fetchBannerSuccess = (banners: BannerImage[]) => ({
  type: ActionType.FetchBannerSuccess,
  banners,
});
export const fetchBannerFailed = () => ({ type: ActionType.FetchBannerFailure });

export const setUnreadVisitorCount = (unreadVisitorCount: number) => ({
  type: ActionType.SetUnreadVisitorCount,
  unreadVisitorCount,
});
export const setIsAlreadyLiked = (isAlreadyLiked: boolean) => ({
  type: ActionType.SetIsAlreadyLiked,
  isAlreadyLiked,
});
/** For who may hold more than the client knows, as after a purchase: asked for, unseen, until it is there. */
export const refreshMyProfile = () => ({ type: ActionType.RefreshMyProfile });
export const updateCallAllow = (payload: { voiceCallAllow: boolean; videoCallAllow: boolean }) => ({
  type: ActionType.UpdateCallAllow,
  payload,
});
export const setVisibleGoldMemberPrModal = (value: boolean) => ({
  type: ActionType.SetVisibleGoldMemberPrModal,
  value,
});

export type MainUserProfileAction = ActionsOf<typeof import('./actions')>;

import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { FollowingLivecasts } from './records';

export const ActionType = {
  FetchFollowingLivecastsRequest: 'FetchFollowingLivecastsRequest',
  FetchFollowingLivecastsSucceeded: 'FetchFollowingLivecastsSucceeded',
  FetchFollowingLivecastsFailed: 'FetchFollowingLivecastsFailed',
  FollowLiveCastRequest: 'FollowLiveCastRequest',
  FollowLiveCastSucceeded: 'FollowLiveCastSucceeded',
  FollowLiveCastFailed: 'FollowLiveCastFailed',
  UnfollowLiveCastRequest: 'UnfollowLiveCastRequest',
  UnfollowLiveCastSucceeded: 'UnfollowLiveCastSucceeded',
  UnfollowLiveCastFailed: 'UnfollowLiveCastFailed',
  ResetFollowUnfollowLiveCastState: 'ResetFollowUnfollowLiveCastState',
} as const;

export const fetchLiveCastNotificationUserList = () => ({ type: ActionType.FetchFollowingLivecastsRequest });
export const fetchLiveCastNotificationUserListSucceeded = (followingLivecasts: FollowingLivecasts) => ({
  type: ActionType.FetchFollowingLivecastsSucceeded,
  followingLivecasts,
});
export const fetchLiveCastNotificationUserListFailed = (error?: Failure) => ({
  type: ActionType.FetchFollowingLivecastsFailed,
  error,
});

export const followLiveCastRequest = (userId: number) => ({
  type: ActionType.FollowLiveCastRequest,
  userId,
});
export const followLiveCastRequestSucceeded = (userId: number) => ({
  type: ActionType.FollowLiveCastSucceeded,
  userId,
});
export const followLiveCastRequestFailed = (userId: number, error?: Failure) => ({
  type: ActionType.FollowLiveCastFailed,
  userId,
  error,
});

export const unfollowLiveCastRequest = (userId: number) => ({
  type: ActionType.UnfollowLiveCastRequest,
  userId,
});
export const unfollowLiveCastRequestSucceeded = (userId: number) => ({
  type: ActionType.UnfollowLiveCastSucceeded,
  userId,
});
export const unfollowLiveCastRequestFailed = (userId: number, error?: Failure) => ({
  type: ActionType.UnfollowLiveCastFailed,
  userId,
  error,
});

export const resetFollowUnfollowLiveCastState = () => ({ type: ActionType.ResetFollowUnfollowLiveCastState });

export type LiveCastNotifyAction = ActionsOf<typeof import('./actions')>;

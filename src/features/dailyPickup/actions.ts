import type { ActionsOf } from '@/workflow/actionsOf';

import type { UnparsedDailyPickupUsers } from './records';

export const ActionType = {
  FetchDailyPickupUsersRequested: 'FetchDailyPickupUsersRequested',
  FetchDailyPickupUsersSuccessed: 'FetchDailyPickupUsersSuccessed',
  FetchDailyPickupUsersFailed: 'FetchDailyPickupUsersFailed',
  PostSkipDailyPickupRequested: 'PostSkipDailyPickupRequested',
  PostSkipDailyPickupSucceeded: 'PostSkipDailyPickupSucceeded',
  PostSkipDailyPickupFailed: 'PostSkipDailyPickupFailed',
  PostInterruptDailyPickupRequested: 'PostInterruptDailyPickupRequested',
  PostInterruptDailyPickupSucceeded: 'PostInterruptDailyPickupSucceeded',
  PostInterruptDailyPickupFailed: 'PostInterruptDailyPickupFailed',
  PostReopenDailyPickupRequested: 'PostReopenDailyPickupRequested',
  PostReopenDailyPickupSucceeded: 'PostReopenDailyPickupSucceeded',
  PostReopenDailyPickupFailed: 'PostReopenDailyPickupFailed',
  FetchDailyPickupInfoRequested: 'FetchDailyPickupInfoRequested',
  FetchDailyPickupInfoSuccessed: 'FetchDailyPickupInfoSuccessed',
  FetchDailyPickupInfoFailed: 'FetchDailyPickupInfoFailed',
  FetchDailyPickupShowButtonStatusRequested: 'FetchDailyPickupShowButtonStatusRequested',
  FetchDailyPickupShowButtonStatusSuccessed: 'FetchDailyPickupShowButtonStatusSuccessed',
  FetchDailyPickupShowButtonStatusFailed: 'FetchDailyPickupShowButtonStatusFailed',
  FetchDailyLikeRecommendUsersRequested: 'FetchDailyLikeRecommendUsersRequested',
  FetchDailyLikeRecommendUsersSuccessed: 'FetchDailyLikeRecommendUsersSuccessed',
  FetchDailyLikeRecommendUsersFailed: 'FetchDailyLikeRecommendUsersFailed',
  ResetDailyLikeRecommendCompletion: 'ResetDailyLikeRecommendCompletion',
} as const;

type Callback = () => void;
type Cards = readonly UnparsedDailyPickupUsers[];

export const fetchDailyPickupUsersRequested = (
  withOpenNextPhase?: boolean,
  onLackPointCallback?: Callback,
) => ({ type: ActionType.FetchDailyPickupUsersRequested, withOpenNextPhase, onLackPointCallback });
export const fetchDailyPickupUsersSuccessed = (
  profiles: Cards,
  pickupUserMax?: number,
  likedCount?: number,
  skippedCount?: number,
  finishedCurrentPhase = false,
  showOpenNextPhaseAlert = false,
) => ({
  type: ActionType.FetchDailyPickupUsersSuccessed,
  profiles,
  pickupUserMax,
  likedCount,
  skippedCount,
  finishedCurrentPhase,
  showOpenNextPhaseAlert,
});
export const fetchDailyPickupUsersFailed = () => ({ type: ActionType.FetchDailyPickupUsersFailed });
export const postSkipDailyPickupRequested = (targetId: number, onSuccessCallback?: Callback) => ({
  type: ActionType.PostSkipDailyPickupRequested,
  targetId,
  onSuccessCallback,
});
export const postSkipDailyPickupSucceeded = (targetId: number) => ({
  type: ActionType.PostSkipDailyPickupSucceeded,
  targetId,
});
export const postSkipDailyPickupFailed = () => ({ type: ActionType.PostSkipDailyPickupFailed });
export const postInterruptDailyPickupRequested = (onCallback?: Callback) => ({
  type: ActionType.PostInterruptDailyPickupRequested,
  onCallback,
});
export const postInterruptDailyPickupSucceeded = () => ({
  type: ActionType.PostInterruptDailyPickupSucceeded,
});
export const postInterruptDailyPickupFailed = () => ({ type: ActionType.PostInterruptDailyPickupFailed });
export const postReopenDailyPickupRequested = (onCallback?: Callback) => ({
  type: ActionType.PostReopenDailyPickupRequested,
  onCallback,
});
export const postReopenDailyPickupSucceeded = () => ({ type: ActionType.PostReopenDailyPickupSucceeded });
export const postReopenDailyPickupFailed = () => ({ type: ActionType.PostReopenDailyPickupFailed });
export const fetchDailyPickupInfoRequested = () => ({ type: ActionType.FetchDailyPickupInfoRequested });
export const fetchDailyPickupInfoSuccessed = (
  needOpenPhaseRelationPoint: number,
  defaultDailyPickupUserMax: number,
) => ({
  type: ActionType.FetchDailyPickupInfoSuccessed,
  needOpenPhaseRelationPoint,
  defaultDailyPickupUserMax,
});
export const fetchDailyPickupInfoFailed = () => ({ type: ActionType.FetchDailyPickupInfoFailed });
export const fetchDailyPickupShowButtonStatusRequested = () => ({
  type: ActionType.FetchDailyPickupShowButtonStatusRequested,
});
export const fetchDailyPickupShowButtonStatusSuccessed = (showButtonType: string) => ({
  type: ActionType.FetchDailyPickupShowButtonStatusSuccessed,
  showButtonType,
});
export const fetchDailyPickupShowButtonStatusFailed = () => ({
  type: ActionType.FetchDailyPickupShowButtonStatusFailed,
});
export const fetchDailyLikeRecommendUsersRequested = () => ({
  type: ActionType.FetchDailyLikeRecommendUsersRequested,
});
export const fetchDailyLikeRecommendUsersSuccessed = (profiles: Cards) => ({
  type: ActionType.FetchDailyLikeRecommendUsersSuccessed,
  profiles,
});
export const fetchDailyLikeRecommendUsersFailed = () => ({
  type: ActionType.FetchDailyLikeRecommendUsersFailed,
});
export const resetDailyLikeRecommendCompletion = () => ({
  type: ActionType.ResetDailyLikeRecommendCompletion,
});

export type DailyPickupAction = ActionsOf<typeof import('./actions')>;

import type { ActionsOf } from '@/workflow/actionsOf';

import type { Rankings, RankingUserType } from './records';

export const ActionType = {
  FetchLiveCastsRankingsRequest: 'FetchLiveCastsRankingsRequest',
  FetchLiveCastsRankingsSuccess: 'FetchLiveCastsRankingsSuccess',
  FetchLiveCastsRankingsFailure: 'FetchLiveCastsRankingsFailure',
  SetLiveRankingUserType: 'SetLiveRankingUserType',
} as const;

export const fetchLiveCastsRankingsRequest = () => ({ type: ActionType.FetchLiveCastsRankingsRequest });
export const fetchLiveCastsRankingsSuccess = (rankings: Rankings) => ({
  type: ActionType.FetchLiveCastsRankingsSuccess,
  rankings,
});
export const fetchLiveCastsRankingsFailure = () => ({ type: ActionType.FetchLiveCastsRankingsFailure });
export const setLiveRankingUserType = (liveRankingUserType: RankingUserType) => ({
  type: ActionType.SetLiveRankingUserType,
  liveRankingUserType,
});

export type LiveRankingAction = ActionsOf<typeof import('./actions')>;

import type { ActionsOf } from '@/workflow/actionsOf';

import type { ForceRecommendPage, RecommendedMember } from './records';

export const ActionType = {
  FetchForceRecommendRequest: 'FetchForceRecommendRequest',
  RefreshForceRecommend: 'RefreshForceRecommend',
  FetchForceRecommendSucceed: 'FetchForceRecommendSucceed',
  FetchForceRecommendFailed: 'FetchForceRecommendFailed',
  IncrementPageNumber: 'IncrementPageNumber',
  ResetPageNumberAction: 'ResetPageNumberAction',
  UpdateForceRecommendItem: 'UpdateForceRecommendItem',
} as const;

export const fetchForceRecommendRequestAction = () => ({ type: ActionType.FetchForceRecommendRequest });
export const refreshForceRecommend = () => ({ type: ActionType.RefreshForceRecommend });
export const fetchForceRecommendSucceededAction = (response: ForceRecommendPage) => ({
  type: ActionType.FetchForceRecommendSucceed,
  response,
});
export const fetchForceRecommendFailedAction = () => ({ type: ActionType.FetchForceRecommendFailed });
export const incrementPageNumberAction = () => ({ type: ActionType.IncrementPageNumber });
export const resetPageNumberAction = () => ({ type: ActionType.ResetPageNumberAction });
export const updateForceRecommendItem = (
  userIds: readonly number[],
  updateProfileParams: Partial<RecommendedMember>,
) => ({ type: ActionType.UpdateForceRecommendItem, userIds, updateProfileParams });

export type ForceRecommendAction = ActionsOf<typeof import('./actions')>;

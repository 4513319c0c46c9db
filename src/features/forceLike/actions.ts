import type { RelatedMember } from '@/api/relatedMembers';
import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  FetchForceLikeListRequest: 'FetchForceLikeListRequest',
  FetchForceLikeListSuccess: 'FetchForceLikeListSuccess',
  FetchForceLikeListFailure: 'FetchForceLikeListFailure',
  RefreshForceLikeList: 'RefreshForceLikeList',
  UpdateForceLikeItem: 'UpdateForceLikeItem',
  ResetForceLikeList: 'ResetForceLikeList',
} as const;

export const fetchForceLikeListRequested = () => ({ type: ActionType.FetchForceLikeListRequest });
export const fetchForceLikeListSucceeded = (
  forceLikeList: readonly RelatedMember[],
  displayCount: number,
) => ({ type: ActionType.FetchForceLikeListSuccess, forceLikeList, displayCount });
export const fetchforceLikeListRequestFailed = () => ({ type: ActionType.FetchForceLikeListFailure });
export const refreshForceLikeList = () => ({ type: ActionType.RefreshForceLikeList });
/** For workflows that changed something between the two members. */
export const updateForceLikeItem = (userId: number, updateProfileParams: Partial<RelatedMember>) => ({
  type: ActionType.UpdateForceLikeItem,
  userId,
  updateProfileParams,
});
export const resetForceLikeList = () => ({ type: ActionType.ResetForceLikeList });

export type ForceLikeAction = ActionsOf<typeof import('./actions')>;

import type { RelatedMember } from '@/api/relatedMembers';
import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  FetchFromYouListRequest: 'FetchFromYouListRequest',
  FetchFromYouListSuccess: 'FetchFromYouListSuccess',
  FetchFromYouListFailure: 'FetchFromYouListFailure',
  RefreshFromYouList: 'RefreshFromYouList',
  UpdateFromYouItem: 'UpdateFromYouItem',
  ResetFromYouList: 'ResetFromYouList',
} as const;

export const fetchFromYouListRequested = () => ({ type: ActionType.FetchFromYouListRequest });
/** `sent` counts the rows that were left out as unreadable, too. */
export const fetchFromYouListSucceeded = (
  fromYouList: readonly RelatedMember[],
  displayCount: number,
  sent?: number,
) => ({ type: ActionType.FetchFromYouListSuccess, fromYouList, displayCount, sent });
export const fetchfromYouListRequestFailed = () => ({ type: ActionType.FetchFromYouListFailure });
export const refreshFromYouList = () => ({ type: ActionType.RefreshFromYouList });
/** For workflows that changed something between the two members. */
export const updateFromYouItem = (userId: number, updateProfileParams: Partial<RelatedMember>) => ({
  type: ActionType.UpdateFromYouItem,
  userId,
  updateProfileParams,
});
export const resetFromYouList = () => ({ type: ActionType.ResetFromYouList });

export type FromYouAction = ActionsOf<typeof import('./actions')>;

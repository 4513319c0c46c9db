import type { ActionsOf } from '@/workflow/actionsOf';

import type { Visitor, VisitorDay } from './records';

export const ActionType = {
  FetchVisitorListRequest: 'FetchVisitorListRequest',
  FetchVisitorListSuccess: 'FetchVisitorListSuccess',
  FetchVisitorListFailure: 'FetchVisitorListFailure',
  DeleteVisitorItem: 'DeleteVisitorItem',
  UpdateVisitorItem: 'UpdateVisitorItem',
  ResetVisitorList: 'ResetVisitorList',
  RefreshVisitorList: 'RefreshVisitorList',
} as const;

export const fetchVisitorListRequested = () => ({ type: ActionType.FetchVisitorListRequest });
/** `sent` counts the visitors who were left out as unreadable, too. */
export const fetchVisitorListSucceeded = (visitorList: readonly VisitorDay[], sent?: number) => ({
  type: ActionType.FetchVisitorListSuccess,
  visitorList,
  sent,
});
export const fetchVisitorListFailed = () => ({ type: ActionType.FetchVisitorListFailure });
export const refreshVisitorList = () => ({ type: ActionType.RefreshVisitorList });
/** For workflows that changed something between the two members. */
export const updateVisitorItem = (userId: number, updateProfileParams: Partial<Visitor>) => ({
  type: ActionType.UpdateVisitorItem,
  userId,
  updateProfileParams,
});
export const deleteVisitorItem = (userId: number) => ({ type: ActionType.DeleteVisitorItem, userId });
export const resetVisitorList = () => ({ type: ActionType.ResetVisitorList });

export type VisitorsAction = ActionsOf<typeof import('./actions')>;

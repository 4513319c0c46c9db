import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { ManagePoint } from './records';

export const ActionType = {
  FetchManagePointRequest: 'FetchManagePointRequest',
  FetchManagePointFailure: 'FetchManagePointFailure',
  FetchManagePointSuccess: 'FetchManagePointSuccess',
} as const;

export const fetchManagePointsRequested = () => ({ type: ActionType.FetchManagePointRequest });
export const fetchManagePointsFailed = (error?: Failure) => ({
  type: ActionType.FetchManagePointFailure,
  error,
});
/** An entry that is no proper one leaves its place empty. */
export const fetchManagePointsSucceeded = (managePoints: (ManagePoint | undefined)[]) => ({
  type: ActionType.FetchManagePointSuccess,
  managePoints,
});

export type ManagePointsAction = ActionsOf<typeof import('./actions')>;

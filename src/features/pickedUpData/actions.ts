import type { ActionsOf } from '@/workflow/actionsOf';

import type { PickedUpDataRecord } from './records';

export const ActionType = {
  FetchPickedUpDataRequest: 'FetchPickedUpDataRequest',
  FetchPickedUpDataFailure: 'FetchPickedUpDataFailure',
  FetchPickedUpDataSuccess: 'FetchPickedUpDataSuccess',
  ResetPickedUpData: 'ResetPickedUpData',
} as const;

/** May cost points, as the service decides. */
export const fetchPickedUpDataRequested = (userId: number) => ({
  type: ActionType.FetchPickedUpDataRequest,
  userId,
});
export const fetchPickedUpDataFailed = (userId: number) => ({
  type: ActionType.FetchPickedUpDataFailure,
  userId,
});
export const fetchPickedUpDataSucceeded = (userId: number, pickedUpData: PickedUpDataRecord) => ({
  type: ActionType.FetchPickedUpDataSuccess,
  userId,
  pickedUpData,
});
export const resetPickedUpData = (userId: number) => ({ type: ActionType.ResetPickedUpData, userId });

export type PickedUpDataAction = ActionsOf<typeof import('./actions')>;

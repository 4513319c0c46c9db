import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { InstantDate } from '../instantDates/records';

import type { AssociationUserIds, InstantDateSetting } from './records';

export const ActionType = {
  FetchInstantDateSettingRequested: 'FetchInstantDateSettingRequested',
  FetchInstantDateSettingSucceeded: 'FetchInstantDateSettingSucceeded',
  FetchInstantDateSettingFailed: 'FetchInstantDateSettingFailed',
  SetInstantDateSetting: 'SetInstantDateSetting',
  UpdateInstantDateSettingRequested: 'UpdateInstantDateSettingRequested',
  UpdateInstantDateSettingSucceeded: 'UpdateInstantDateSettingSucceeded',
  UpdateInstantDateSettingFailed: 'UpdateInstantDateSettingFailed',
  FetchAssociationUserIdsRequested: 'FetchAssociationUserIdsRequested',
  FetchAssociationUserIdsSucceeded: 'FetchAssociationUserIdsSucceeded',
  FetchAssociationUserIdsFailed: 'FetchAssociationUserIdsFailed',
  FetchInstantDatesRequested: 'FetchInstantDatesRequested',
  FetchInstantDatesSucceeded: 'FetchInstantDatesSucceeded',
  FetchInstantDatesFailed: 'FetchInstantDatesFailed',
  AddStartInstantDate: 'AddStartInstantDate',
  DeleteStartInstantDate: 'DeleteStartInstantDate',
  SetInstantDateMessage: 'SetInstantDateMessage',
  ApplyInstantDateRequested: 'ApplyInstantDateRequested',
  ApplyInstantDateSucceeded: 'ApplyInstantDateSucceeded',
  ApplyInstantDateFailed: 'ApplyInstantDateFailed',
  SkipInstantDateRequested: 'SkipInstantDateRequested',
} as const;

export const fetchInstantDateSettingRequested = () => ({ type: ActionType.FetchInstantDateSettingRequested });
export const fetchInstantDateSettingSucceeded = (instantDateSetting: InstantDateSetting) => ({
  type: ActionType.FetchInstantDateSettingSucceeded,
  instantDateSetting,
});
export const fetchInstantDateSettingFailed = () => ({ type: ActionType.FetchInstantDateSettingFailed });

/** Shows a setting at once; `updateInstantDateSettingRequested` then sends it. */
export const setInstantDateSetting = (instantDateSetting: Partial<InstantDateSetting>) => ({
  type: ActionType.SetInstantDateSetting,
  instantDateSetting,
});
export const updateInstantDateSettingRequested = (instantDateSetting: Partial<InstantDateSetting>) => ({
  type: ActionType.UpdateInstantDateSettingRequested,
  ...instantDateSetting,
});
export const updateInstantDateSettingSucceeded = (instantDateSetting: Partial<InstantDateSetting>) => ({
  type: ActionType.UpdateInstantDateSettingSucceeded,
  instantDateSetting,
});
export const updateInstantDateSettingFailed = (error?: Failure) => ({
  type: ActionType.UpdateInstantDateSettingFailed,
  error,
});

export const fetchAssociationUserIdsRequested = () => ({ type: ActionType.FetchAssociationUserIdsRequested });
export const fetchAssociationUserIdsSucceeded = (ids: AssociationUserIds) => ({
  type: ActionType.FetchAssociationUserIdsSucceeded,
  ...ids,
});
export const fetchAssociationUserIdsFailed = () => ({ type: ActionType.FetchAssociationUserIdsFailed });

export const fetchInstantDatesRequested = () => ({ type: ActionType.FetchInstantDatesRequested });
export const fetchInstantDatesSucceeded = (instantDates: InstantDate[]) => ({
  type: ActionType.FetchInstantDatesSucceeded,
  instantDates,
});
export const fetchInstantDatesFailed = () => ({ type: ActionType.FetchInstantDatesFailed });
/** One that a man has just made. */
export const addStartInstantDate = (instantDate: InstantDate) => ({
  type: ActionType.AddStartInstantDate,
  instantDate,
});
/** One that isn't for her, or has ended. */
export const deleteStartInstantDate = (id: number) => ({ type: ActionType.DeleteStartInstantDate, id });

/** What the member answers to an offer. */
export const setInstantDateMessage = (message: string) => ({
  type: ActionType.SetInstantDateMessage,
  message,
});

export interface InstantDateAnswer {
  id: number;
  /** Whose offer it is. */
  userId: number;
  /** The poster's, which may stand in the message. */
  name?: string;
  message: string;
  /** As a data address. */
  image?: string;
}

export const applyInstantDateRequested = (answer: InstantDateAnswer) => ({
  type: ActionType.ApplyInstantDateRequested,
  ...answer,
});
export const applyInstantDateSucceeded = ({ id, userId, name, message }: InstantDateAnswer) => ({
  type: ActionType.ApplyInstantDateSucceeded,
  id,
  userId,
  name,
  message,
});
export const applyInstantDateFailed = (id: number, error?: Failure) => ({
  type: ActionType.ApplyInstantDateFailed,
  id,
  error,
});

/** It never comes back, whatever the service answers. */
export const skipInstantDateRequested = (id: number) => ({ type: ActionType.SkipInstantDateRequested, id });

export type OffersAction = ActionsOf<typeof import('./actions')>;

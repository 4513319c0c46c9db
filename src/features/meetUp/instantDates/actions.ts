import type { Prefecture } from '@/features/register/records';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { InstantDateBaseInfo, InstantDateSetting } from './records';

export const ActionType = {
  FetchInstantDateBaseInfoRequested: 'FetchInstantDateBaseInfoRequested',
  FetchInstantDateBaseInfoSucceeded: 'FetchInstantDateBaseInfoSucceeded',
  FetchInstantDateBaseInfoFailed: 'FetchInstantDateBaseInfoFailed',
  FetchInstantDateSettingRequested: 'FetchInstantDateSettingRequested',
  FetchInstantDateSettingSucceeded: 'FetchInstantDateSettingSucceeded',
  FetchInstantDateSettingFailed: 'FetchInstantDateSettingFailed',
  SetInstantDateSetting: 'SetInstantDateSetting',
  UpdateInstantDateSettingRequested: 'UpdateInstantDateSettingRequested',
  UpdateInstantDateSettingSucceeded: 'UpdateInstantDateSettingSucceeded',
  UpdateInstantDateSettingFailed: 'UpdateInstantDateSettingFailed',
  FetchInstantDatePrefectures: 'FetchInstantDatePrefectures',
  SetInstantDatePrefectures: 'SetInstantDatePrefectures',
  SetInstantDateMessage: 'SetInstantDateMessage',
} as const;

export const fetchInstantDateBaseInfoRequested = (prefectureId?: number) => ({
  type: ActionType.FetchInstantDateBaseInfoRequested,
  prefectureId,
});
export const fetchInstantDateBaseInfoSucceeded = (instantDateBaseInfo: InstantDateBaseInfo) => ({
  type: ActionType.FetchInstantDateBaseInfoSucceeded,
  instantDateBaseInfo,
});
export const fetchInstantDateBaseInfoFailed = (error: unknown) => ({
  type: ActionType.FetchInstantDateBaseInfoFailed,
  error,
});

export const fetchInstantDateSettingRequested = () => ({ type: ActionType.FetchInstantDateSettingRequested });
export const fetchInstantDateSettingSucceeded = (instantDateSetting: InstantDateSetting) => ({
  type: ActionType.FetchInstantDateSettingSucceeded,
  instantDateSetting,
});
export const fetchInstantDateSettingFailed = (error: unknown) => ({
  type: ActionType.FetchInstantDateSettingFailed,
  error,
});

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
export const updateInstantDateSettingFailed = (error: unknown) => ({
  type: ActionType.UpdateInstantDateSettingFailed,
  error,
});

export const fetchInstantDatePrefectures = () => ({ type: ActionType.FetchInstantDatePrefectures });
export const setInstantDatePrefectures = (prefectures: Prefecture[]) => ({
  type: ActionType.SetInstantDatePrefectures,
  prefectures,
});
/** What the member answers to an offer. */
export const setInstantDateMessage = (message: string) => ({
  type: ActionType.SetInstantDateMessage,
  message,
});

export type InstantDatesAction = ActionsOf<typeof import('./actions')>;

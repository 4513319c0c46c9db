import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  UpdateFootprintSettingRequested: 'UpdateFootprintSettingRequested',
  UpdateFootprintSettingSucceeded: 'UpdateFootprintSettingSucceeded',
  UpdateFootprintSettingFailed: 'UpdateFootprintSettingFailed',
  FetchFootprintSettingRequested: 'FetchFootprintSettingRequested',
  FetchFootprintSettingSucceeded: 'FetchFootprintSettingSucceeded',
  FetchFootprintSettingFailed: 'FetchFootprintSettingFailed',
} as const;

export const fetchFootprintSettingRequested = () => ({ type: ActionType.FetchFootprintSettingRequested });
export const fetchFootprintSettingSucceeded = (isEnabled: boolean) => ({
  type: ActionType.FetchFootprintSettingSucceeded,
  isEnabled,
});
export const fetchFootprintSettingFailed = (error?: Failure) => ({
  type: ActionType.FetchFootprintSettingFailed,
  error,
});
export const updateFootprintSettingRequested = (isEnabled: boolean) => ({
  type: ActionType.UpdateFootprintSettingRequested,
  isEnabled,
});
export const updateFootprintSettingSucceeded = (isEnabled: boolean) => ({
  type: ActionType.UpdateFootprintSettingSucceeded,
  isEnabled,
});
/** `isUnclear`: nobody can tell whether the change was made. */
export const updateFootprintSettingFailed = (error?: Failure, isUnclear = false) => ({
  type: ActionType.UpdateFootprintSettingFailed,
  error,
  isUnclear,
});

export type FootprintSettingAction = ActionsOf<typeof import('./actions')>;

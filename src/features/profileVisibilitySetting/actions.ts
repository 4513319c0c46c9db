import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  FetchBlacklistAgesRequest: 'FetchBlacklistAgesRequest',
  FetchBlacklistAgesSucceeded: 'FetchBlacklistAgesSucceeded',
  FetchBlacklistAgesFailed: 'FetchBlacklistAgesFailed',
  SetBlacklistAgesRequest: 'SetBlacklistAgesRequest',
  SetBlacklistAgesSucceeded: 'SetBlacklistAgesSucceeded',
  SetBlacklistAgesFailed: 'SetBlacklistAgesFailed',
} as const;

export const fetchBlacklistAgesRequest = () => ({ type: ActionType.FetchBlacklistAgesRequest });
export const fetchBlacklistAgesSucceeded = (ages: readonly number[]) => ({
  type: ActionType.FetchBlacklistAgesSucceeded,
  ages,
});
export const fetchBlacklistAgesFailed = () => ({ type: ActionType.FetchBlacklistAgesFailed });
export const setBlacklistAgesRequest = (ages: readonly number[]) => ({
  type: ActionType.SetBlacklistAgesRequest,
  ages,
});
export const setBlacklistAgesSucceeded = () => ({ type: ActionType.SetBlacklistAgesSucceeded });
export const setBlacklistAgesFailed = () => ({ type: ActionType.SetBlacklistAgesFailed });

export type ProfileVisibilitySettingAction = ActionsOf<typeof import('./actions')>;

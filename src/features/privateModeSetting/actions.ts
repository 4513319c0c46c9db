import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  ChangePrivateModeSettingRequest: 'ChangePrivateModeSettingRequest',
  ChangePrivateModeSettingSuccess: 'ChangePrivateModeSettingSuccess',
  ChangePrivateModeSettingFailure: 'ChangePrivateModeSettingFailure',
} as const;

export const changePrivateModeSettingRequested = (isEnabled: boolean) => ({
  type: ActionType.ChangePrivateModeSettingRequest,
  isEnabled,
});
export const changePrivateModeSettingSucceeded = () => ({ type: ActionType.ChangePrivateModeSettingSuccess });
export const changePrivateModeSettingFailed = (error?: Failure) => ({
  type: ActionType.ChangePrivateModeSettingFailure,
  error,
});

export type PrivateModeSettingAction = ActionsOf<typeof import('./actions')>;

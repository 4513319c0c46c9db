import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  FetchRegistrationRequested: 'FetchRegistrationRequested',
  FetchRegistrationSucceeded: 'FetchRegistrationSucceeded',
  FetchRegistrationFailed: 'FetchRegistrationFailed',
  UpdateEmailRequested: 'UpdateEmailRequested',
  UpdateEmailSucceeded: 'UpdateEmailSucceeded',
  UpdateEmailFailed: 'UpdateEmailFailed',
  UpdateEditingEmail: 'UpdateEditingEmail',
  ClearUpdateEmailState: 'ClearUpdateEmailState',
} as const;

export const fetchRegistrationRequested = () => ({ type: ActionType.FetchRegistrationRequested });
export const fetchRegistrationSucceeded = (payload: { email: string | null }) => ({
  type: ActionType.FetchRegistrationSucceeded,
  payload,
});
export const fetchRegistrationFailed = () => ({ type: ActionType.FetchRegistrationFailed });
export const updateEmailRequested = (payload: { email: string }) => ({
  type: ActionType.UpdateEmailRequested,
  payload,
});
export const updateEmailSucceeded = (payload: { message: string }) => ({
  type: ActionType.UpdateEmailSucceeded,
  payload,
});
export const updateEmailFailed = (payload: { message: string }) => ({
  type: ActionType.UpdateEmailFailed,
  payload,
});
export const updateEditingEmail = (payload: { editingEmail: string }) => ({
  type: ActionType.UpdateEditingEmail,
  payload,
});
export const clearUpdateEmailState = () => ({ type: ActionType.ClearUpdateEmailState });

export type SettingEmailAction = ActionsOf<typeof import('./actions')>;

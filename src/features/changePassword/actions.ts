import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  UpdatePasswordRequest: 'UpdatePasswordRequest',
  UpdatePasswordSuccess: 'UpdatePasswordSuccess',
  UpdatePasswordFailure: 'UpdatePasswordFailure',
} as const;

export const updatePasswordRequestAction = (currentPassword: string, password: string) => ({
  type: ActionType.UpdatePasswordRequest,
  currentPassword,
  password,
});
export const updatePasswordSuccessAction = () => ({ type: ActionType.UpdatePasswordSuccess });
/** `isUnclear`: nobody can tell which password is in force now. */
export const updatePasswordFailureAction = (isUnclear = false) => ({
  type: ActionType.UpdatePasswordFailure,
  isUnclear,
});

export type ChangePasswordAction = ActionsOf<typeof import('./actions')>;

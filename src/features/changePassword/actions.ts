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
export const updatePasswordFailureAction = () => ({ type: ActionType.UpdatePasswordFailure });

export type ChangePasswordAction = ActionsOf<typeof import('./actions')>;

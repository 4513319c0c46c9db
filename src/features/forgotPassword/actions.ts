import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  ForgotPasswordRequested: 'ForgotPasswordRequested',
  ForgotPasswordSucceeded: 'ForgotPasswordSucceeded',
  ForgotPasswordFailed: 'ForgotPasswordFailed',
} as const;

export const forgotPasswordRequested = (emailOrPhone: string) => ({
  type: ActionType.ForgotPasswordRequested,
  emailOrPhone,
});
export const forgotPasswordSucceeded = () => ({ type: ActionType.ForgotPasswordSucceeded });
/** `isAnswered`: the service itself said no, so it knows no such member. */
export const forgotPasswordFailed = (error: string, isAnswered = true) => ({
  type: ActionType.ForgotPasswordFailed,
  error,
  isAnswered,
});

export type ForgotPasswordAction = ActionsOf<typeof import('./actions')>;

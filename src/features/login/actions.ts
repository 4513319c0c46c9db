import type { ActionsOf } from '@/workflow/actionsOf';

import type { PersonalInfo } from './records';

export const ActionType = {
  LoginRequested: 'LoginRequested',
  LoginSucceeded: 'LoginSucceeded',
  LoginFailed: 'LoginFailed',
  LoginCompleted: 'LoginCompleted',
  LogoutRequested: 'LogoutRequested',
  AxiosAuthorizationError: 'AxiosAuthorizationError',
  UpdateCurrentPhoneNumber: 'UpdateCurrentPhoneNumber',
  ResetLogin: 'ResetLogin',
} as const;

/** The two answers of the sign-out prompt. */
export const LogoutActionType = {
  DismissLogoutPrompt: 'DismissLogoutPrompt',
  ApproveLogoutRequest: 'ApproveLogoutRequest',
} as const;

export const loginRequested = (emailOrPhone: string, password: string) => ({
  type: ActionType.LoginRequested,
  emailOrPhone,
  password,
});
export const loginSucceeded = (token: string, personalInfo: PersonalInfo) => ({
  type: ActionType.LoginSucceeded,
  token,
  personalInfo,
});
export const loginFailed = () => ({ type: ActionType.LoginFailed });
/** What a login lacked that was not made by signing in. */
export const loginCompleted = (missing: Pick<PersonalInfo, 'uniqueKey' | 'mobilePhone'>) => ({
  type: ActionType.LoginCompleted,
  missing,
});
export const logoutRequested = () => ({ type: ActionType.LogoutRequested });
export const updatePhoneNumber = (phoneNumber: string) => ({
  type: ActionType.UpdateCurrentPhoneNumber,
  phoneNumber,
});
export const resetLogin = () => ({ type: ActionType.ResetLogin });

export const approveLogoutRequest = () => ({ type: LogoutActionType.ApproveLogoutRequest });
export const dismissLogoutPrompt = () => ({ type: LogoutActionType.DismissLogoutPrompt });

export type LoginAction = ActionsOf<typeof import('./actions')>;

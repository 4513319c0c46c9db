import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  UpdatePhoneNumberRequest: 'UpdatePhoneNumberRequest',
  UpdatePhoneNumberSuccess: 'UpdatePhoneNumberSuccess',
  UpdatePhoneNumberFailure: 'UpdatePhoneNumberFailure',
  AuthenticationRequest: 'AuthenticationRequest',
  AuthenticationSuccess: 'AuthenticationSuccess',
  AuthenticationFailure: 'AuthenticationFailure',
  ResetAll: 'ResetAll',
} as const;

export const updatePhoneNumberRequestAction = (phoneNumber: string) => ({
  type: ActionType.UpdatePhoneNumberRequest,
  phoneNumber,
});
export const updatePhoneNumberSuccessAction = () => ({ type: ActionType.UpdatePhoneNumberSuccess });
export const updatePhoneNumberFailureAction = () => ({ type: ActionType.UpdatePhoneNumberFailure });
export const authenticationCodeRequestAction = (authenticationCode: string) => ({
  type: ActionType.AuthenticationRequest,
  authenticationCode,
});
export const authenticationCodeSuccessAction = () => ({ type: ActionType.AuthenticationSuccess });
export const authenticationCodeFailureAction = () => ({ type: ActionType.AuthenticationFailure });
export const resetAllAction = () => ({ type: ActionType.ResetAll });

export type ChangePhoneNumberAction = ActionsOf<typeof import('./actions')>;

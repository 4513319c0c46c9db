import type { UnknownAction } from 'redux';

import type { axiosAuthorizationError } from '@/features/errorInterceptor/actions';
import { ErrorCode } from '@/api/servers';

import { ActionType, type LoginAction } from './actions';
import type { PersonalInfo } from './records';

export interface LoginState {
  requesting: boolean;
  /** Its presence means that a login exists. */
  token?: string;
  /** The service ended the last login for good. */
  isBanned: boolean;
  personalInfo?: PersonalInfo;
}

const initialState: LoginState = { requesting: false, isBanned: false };

export function loginReducer(state = initialState, unknown: UnknownAction): LoginState {
  const action = unknown as LoginAction | ReturnType<typeof axiosAuthorizationError>;
  switch (action.type) {
    case ActionType.LoginRequested:
      return { ...state, requesting: true };
    case ActionType.LoginSucceeded:
      return { ...state, requesting: false, token: action.token, personalInfo: action.personalInfo };
    case ActionType.LoginFailed:
      return { ...state, requesting: false, token: undefined };
    case ActionType.LoginCompleted:
      return state.personalInfo
        ? { ...state, personalInfo: { ...state.personalInfo, ...action.missing } }
        : state;
    case ActionType.AxiosAuthorizationError:
      return { ...state, isBanned: action.errorCode === ErrorCode.ForcedWithdrawal };
    case ActionType.UpdateCurrentPhoneNumber:
      return state.personalInfo
        ? { ...state, personalInfo: { ...state.personalInfo, mobilePhone: action.phoneNumber } }
        : state;
    case ActionType.ResetLogin:
      return initialState;
    default:
      return state;
  }
}

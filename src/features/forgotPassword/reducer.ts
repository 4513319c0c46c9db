import type { UnknownAction } from 'redux';

import { ActionType, type ForgotPasswordAction } from './actions';

export interface ForgotPasswordState {
  requesting: boolean;
  failed: boolean;
  succeeded: boolean;
  errorMessage?: string;
  /** The last failure was the service's answer, not the lack of one. */
  isAnswered: boolean;
}

const initialState: ForgotPasswordState = {
  requesting: false,
  failed: false,
  succeeded: false,
  isAnswered: false,
};

export function forgotPasswordReducer(state = initialState, unknown: UnknownAction): ForgotPasswordState {
  const action = unknown as ForgotPasswordAction;
  switch (action.type) {
    case ActionType.ForgotPasswordRequested:
      return { ...initialState, requesting: true };
    case ActionType.ForgotPasswordSucceeded:
      return { ...state, requesting: false, failed: false, succeeded: true };
    case ActionType.ForgotPasswordFailed:
      return {
        requesting: false,
        failed: true,
        succeeded: false,
        errorMessage: action.error,
        isAnswered: action.isAnswered,
      };
    default:
      return state;
  }
}

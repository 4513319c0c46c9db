import type { UnknownAction } from 'redux';

import { ActionType, type ChangePhoneNumberAction } from './actions';

export interface ChangePhoneNumberState {
  /** The new number is on its way to the service … */
  requesting: boolean;
  failed: boolean;
  /** … which sent a code to it. */
  succeeded: boolean;
  /** As typed. */
  mobilePhone?: string | null;
  authenticationRequesting: boolean;
  authenticationSucceeded: boolean;
  authenticationFailed: boolean;
}

const initialState: ChangePhoneNumberState = {
  requesting: false,
  failed: false,
  succeeded: false,
  authenticationRequesting: false,
  authenticationSucceeded: false,
  authenticationFailed: false,
};

export function changePhoneNumberReducer(
  state = initialState,
  unknown: UnknownAction,
): ChangePhoneNumberState {
  const action = unknown as ChangePhoneNumberAction;
  switch (action.type) {
    case ActionType.UpdatePhoneNumberRequest:
      return {
        ...state,
        requesting: true,
        failed: false,
        succeeded: false,
        mobilePhone: action.phoneNumber,
        // What becomes of a former number's code is no news of the next one.
        authenticationRequesting: false,
        authenticationSucceeded: false,
        authenticationFailed: false,
      };
    case ActionType.UpdatePhoneNumberSuccess:
      return { ...state, requesting: false, succeeded: true };
    case ActionType.UpdatePhoneNumberFailure:
      return { ...state, requesting: false, failed: true, mobilePhone: null };
    case ActionType.AuthenticationRequest:
      return {
        ...state,
        authenticationRequesting: true,
        authenticationSucceeded: false,
        authenticationFailed: false,
      };
    case ActionType.AuthenticationSuccess:
      return { ...state, authenticationRequesting: false, authenticationSucceeded: true };
    case ActionType.AuthenticationFailure:
      return { ...state, authenticationRequesting: false, authenticationFailed: true };
    case ActionType.ResetAll:
      // A number that is on its way could arrive after the next one, and take its place.
      return { ...initialState, requesting: state.requesting, mobilePhone: state.mobilePhone };
    default:
      return state;
  }
}

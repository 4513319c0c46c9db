import type { UnknownAction } from 'redux';

import { ActionType, type ChangePasswordAction } from './actions';

/** The passwords themselves are never kept. */
export interface ChangePasswordState {
  requesting: boolean;
  failed: boolean;
  succeeded: boolean;
  /** The last try may have worked: the new password would then be the current one. */
  isUnclear?: boolean;
}

const initialState: ChangePasswordState = { requesting: false, failed: false, succeeded: false };

export function changePasswordReducer(state = initialState, unknown: UnknownAction): ChangePasswordState {
  const action = unknown as ChangePasswordAction;
  switch (action.type) {
    case ActionType.UpdatePasswordRequest:
      return { ...state, requesting: true, failed: false, succeeded: false };
    case ActionType.UpdatePasswordSuccess:
      return { ...state, requesting: false, succeeded: true, isUnclear: undefined };
    case ActionType.UpdatePasswordFailure:
      return { ...state, requesting: false, failed: true, isUnclear: action.isUnclear || undefined };
    default:
      return state;
  }
}

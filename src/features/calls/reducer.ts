import type { UnknownAction } from 'redux';

import { ActionType, type CallsAction } from './actions';

/** Voice and video calls: for now, the member's choice whether to take any. */
export interface CallsState {
  isUpdateCallAllowRequesting: boolean;
  isUpdateCallAllowSucceeded?: boolean;
  updateCallAllowError?: unknown;
}

const initialState: CallsState = { isUpdateCallAllowRequesting: false };

export function callsReducer(state = initialState, unknown: UnknownAction): CallsState {
  const action = unknown as CallsAction;
  const changing = (isRequesting: boolean, isSucceeded?: boolean, error?: unknown) => ({
    ...state,
    isUpdateCallAllowRequesting: isRequesting,
    isUpdateCallAllowSucceeded: isSucceeded,
    updateCallAllowError: error,
  });
  switch (action.type) {
    case ActionType.UpdateCallAllowRequest:
      return changing(true);
    case ActionType.UpdateCallAllowSucceeded:
      return changing(false, true);
    case ActionType.UpdateCallAllowFailed:
      return changing(false, false, action.error);
    default:
      return state;
  }
}

import type { UnknownAction } from 'redux';

import { ActionType } from './actions';

export interface ErrorInterceptorState {
  shouldDisplayAlerts: boolean;
}

const initialState: ErrorInterceptorState = { shouldDisplayAlerts: true };

export function errorInterceptorReducer(state = initialState, action: UnknownAction): ErrorInterceptorState {
  switch (action.type) {
    case ActionType.TurnOnAlerts:
      return { ...state, shouldDisplayAlerts: true };
    case ActionType.TurnOffAlerts:
      return { ...state, shouldDisplayAlerts: false };
    default:
      return state;
  }
}

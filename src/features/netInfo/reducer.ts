import type { UnknownAction } from 'redux';

import { ActionType } from './actions';

export interface NetInfoState {
  isConnected: boolean;
}

const initialState: NetInfoState = { isConnected: true };

export function netInfoReducer(state = initialState, action: UnknownAction): NetInfoState {
  switch (action.type) {
    case ActionType.Online:
      return { ...state, isConnected: true };
    case ActionType.Offline:
      return { ...state, isConnected: false };
    default:
      return state;
  }
}

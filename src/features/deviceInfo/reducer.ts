import type { UnknownAction } from 'redux';

import { ActionType } from './actions';

export interface DeviceInfoState {
  requesting: boolean;
  succeeded: boolean;
  failed: boolean;
}

export const initialState: DeviceInfoState = { requesting: false, succeeded: false, failed: false };

export function deviceInfoReducer(state = initialState, action: UnknownAction): DeviceInfoState {
  switch (action.type) {
    case ActionType.SaveVersionInfoRequest:
      return { ...state, requesting: true };
    case ActionType.SaveVersionInfoFailure:
      return { requesting: false, succeeded: false, failed: true };
    case ActionType.SaveVersionInfoSuccess:
      return { requesting: false, succeeded: true, failed: false };
    default:
      return state;
  }
}

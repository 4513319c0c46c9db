import type { UnknownAction } from 'redux';

import { ActionType, type PushNotificationAction } from './actions';
import type { UpdateDeviceTokenFailed } from './records';

export interface PushNotificationState {
  /** Belongs to the device, not to the member: the one value that outlives a sign-out. */
  deviceToken?: string;
  updateDeviceTokenState?: string;
  updateDeviceTokenFailed?: UpdateDeviceTokenFailed;
  updateDeviceTokenError?: unknown;
}

const initialState: PushNotificationState = {};

export function pushNotificationReducer(state = initialState, unknown: UnknownAction): PushNotificationState {
  const action = unknown as PushNotificationAction;
  switch (action.type) {
    case ActionType.UpdateDeviceTokenRequested:
    case ActionType.UpdateDeviceTokenSucceeded:
      return {
        ...state,
        updateDeviceTokenState: action.type,
        updateDeviceTokenFailed: undefined,
        updateDeviceTokenError: undefined,
      };
    case ActionType.UpdateDeviceTokenFailed:
      return {
        ...state,
        updateDeviceTokenState: action.type,
        updateDeviceTokenFailed: action.payload.updateDeviceTokenFailed,
        updateDeviceTokenError: action.payload.error,
      };
    case ActionType.StoreDeviceTokenRequest:
      return { ...state, deviceToken: action.payload.deviceToken };
    default:
      return state;
  }
}

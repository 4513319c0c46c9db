import type { ActionsOf } from '@/workflow/actionsOf';

import type { UpdateDeviceTokenFailed, UpdateDeviceTokenSucceeded } from './records';

export const ActionType = {
  UpdateDeviceTokenRequested: 'UpdateDeviceTokenRequested',
  UpdateDeviceTokenSucceeded: 'UpdateDeviceTokenSucceeded',
  UpdateDeviceTokenFailed: 'UpdateDeviceTokenFailed',
  UpdatedAuthorizationStatus: 'UpdatedAuthorizationStatus',
  StoreDeviceTokenRequest: 'StoreDeviceTokenRequest',
} as const;

/** An empty token ends the pushes of the login that is about to end; without one, what the service should know goes again. */
export const updateDeviceTokenRequested = (deviceToken?: string) => ({
  type: ActionType.UpdateDeviceTokenRequested,
  payload: { deviceToken },
});
export const updateDeviceTokenSucceeded = (reply: UpdateDeviceTokenSucceeded) => ({
  type: ActionType.UpdateDeviceTokenSucceeded,
  payload: { updateDeviceTokenSucceeded: reply },
});
export const updateDeviceTokenFailed = (payload: {
  updateDeviceTokenFailed?: UpdateDeviceTokenFailed;
  error?: unknown;
}) => ({ type: ActionType.UpdateDeviceTokenFailed, payload });
export const updatedAuthorizationStatus = (authorizationStatus: number, deviceToken: string) => ({
  type: ActionType.UpdatedAuthorizationStatus,
  payload: { authorizationStatus, deviceToken },
});
export const storeDeviceTokenRequest = (deviceToken: string) => ({
  type: ActionType.StoreDeviceTokenRequest,
  payload: { deviceToken },
});

export type PushNotificationAction = ActionsOf<typeof import('./actions')>;

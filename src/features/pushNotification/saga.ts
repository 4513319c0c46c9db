import { call, put } from 'typed-redux-saga';

import { device } from '@/platform/device/device';
import { push } from '@/platform/push/push';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  updateDeviceTokenFailed,
  updateDeviceTokenRequested,
  updateDeviceTokenSucceeded,
  type updatedAuthorizationStatus,
} from './actions';
import { parseUpdateDeviceTokenResponse, postDeviceToken } from './api';

export function* updatedAuthorizationStatusSaga({ payload }: ReturnType<typeof updatedAuthorizationStatus>) {
  if (payload.deviceToken) yield* put(updateDeviceTokenRequested(payload.deviceToken));
}

export function* updateDeviceTokenRequestedSaga({ payload }: ReturnType<typeof updateDeviceTokenRequested>) {
  // No push reaches a page.
  if (device.os === 'web') return;
  const response = yield* call(postDeviceToken, payload.deviceToken);
  const reply = parseUpdateDeviceTokenResponse(response);
  yield* put(
    reply.result
      ? updateDeviceTokenSucceeded(reply)
      : updateDeviceTokenFailed({ updateDeviceTokenFailed: reply }),
  );
}

export function* pushNotificationSaga() {
  yield* onLatest(ActionType.UpdatedAuthorizationStatus, updatedAuthorizationStatusSaga);
  yield* onLatest(ActionType.UpdateDeviceTokenRequested, updateDeviceTokenRequestedSaga, {
    failed: (error) => updateDeviceTokenFailed({ error }),
  });
  const allowed = yield* call(push.isEnabled);
  if (allowed || device.os === 'android') yield* call(push.requestPermission);
}

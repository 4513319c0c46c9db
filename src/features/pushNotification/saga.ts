import { call, put, select } from 'typed-redux-saga';

import { credentialsSelector } from '@/features/login/selectors';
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
  const member = yield* select(credentialsSelector);
  if (!member) return;
  const response = yield* call(postDeviceToken, payload.deviceToken, member.token, member.country);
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

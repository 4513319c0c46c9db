import { all, call, put, select } from 'typed-redux-saga';

import { isRefusal } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { ActionType as NetInfo } from '@/features/netInfo/actions';
import { nextReturn } from '@/platform/appState/inFront';
import { device } from '@/platform/device/device';
import { push } from '@/platform/push/push';
import { currentCountry, currentLogin } from '@/store/instance';
import { onEvery, onLatest, turns } from '@/workflow/watch';

import {
  ActionType,
  updateDeviceTokenFailed,
  updateDeviceTokenRequested,
  updateDeviceTokenSucceeded,
  type updatedAuthorizationStatus,
} from './actions';
import { parseUpdateDeviceTokenResponse, postDeviceToken, postEmptyToken } from './api';
import { endedLogins, type EndedLogin } from './endedLogins';
import { deviceTokenSelector, isDeviceTokenLostSelector } from './selectors';

export function* updatedAuthorizationStatusSaga({ payload }: ReturnType<typeof updatedAuthorizationStatus>) {
  if (payload.deviceToken) yield* put(updateDeviceTokenRequested(payload.deviceToken));
}

/** Whoever has signed out meanwhile hears nothing of the answer, but what comes next has waited for it. */
export function* updateDeviceTokenRequestedSaga({ payload }: ReturnType<typeof updateDeviceTokenRequested>) {
  const deviceToken = payload.deviceToken ?? (yield* select(deviceTokenSelector));
  const login = currentLogin();
  if (!deviceToken || !login) return;
  try {
    const isAgain = payload.deviceToken === undefined;
    const reply = parseUpdateDeviceTokenResponse(yield* call(postDeviceToken, deviceToken, isAgain));
    if (currentLogin() !== login) return;
    yield* put(
      reply.result
        ? updateDeviceTokenSucceeded(reply)
        : updateDeviceTokenFailed({ updateDeviceTokenFailed: reply }),
    );
  } catch (error) {
    if (currentLogin() === login) throw error;
  }
}

/**
 * The service keeps the token that came last. So all go out one after the other: first the empty ones of logins that have
 * ended, and then the phone's own, for whoever is signed in by then. That may be the same member, whom an empty token that
 * comes late would leave without pushes.
 */
function* deviceTokenSaga() {
  const ended = endedLogins();
  const takeTurn = turns();

  /** Gives those of which the service has taken notice. */
  function* endPushes(login: EndedLogin) {
    try {
      requireSuccess(yield* call(postEmptyToken, login));
    } catch (error) {
      // A login that the service refuses gets no pushes either.
      if (!isRefusal(error)) return [];
    }
    return [login];
  }

  yield* onEvery<ReturnType<typeof updateDeviceTokenRequested>>(
    ActionType.UpdateDeviceTokenRequested,
    function* (action) {
      const token = currentLogin();
      const country = { country_code: currentCountry()?.country_code };
      if (token && action.payload.deviceToken === '') ended.add({ token, country });
      yield* takeTurn('', function* () {
        const told = yield* all((yield* call(ended.all)).map((login) => call(endPushes, login)));
        yield* updateDeviceTokenRequestedSaga(action);
        // Not before the phone's own token has arrived as well: lost, it goes out again with them.
        told.flat().forEach(ended.forget);
      });
    },
    { outlivesLogin: true, failed: (error) => updateDeviceTokenFailed({ error }) },
  );

  // What the service hasn't answered goes out again once the line is back, or the member.
  yield* onLatest(
    [ActionType.UpdateDeviceTokenRequested, ActionType.UpdateDeviceTokenFailed, NetInfo.Online],
    function* ({ type }) {
      if (type !== NetInfo.Online) yield* call(nextReturn);
      const isUntold = (yield* select(isDeviceTokenLostSelector)) || (yield* call(ended.all)).length > 0;
      if (isUntold) yield* put(updateDeviceTokenRequested());
    },
    { outlivesLogin: true },
  );
}

export function* pushNotificationSaga() {
  yield* onLatest(ActionType.UpdatedAuthorizationStatus, updatedAuthorizationStatusSaga);
  // No push reaches a page.
  if (device.os !== 'web') yield* deviceTokenSaga();
  const allowed = yield* call(push.isEnabled);
  if (allowed || device.os === 'android') yield* call(push.requestPermission);
}

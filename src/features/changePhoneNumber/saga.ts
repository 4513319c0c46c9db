import { call, put, select } from 'typed-redux-saga';

import { digitsOf } from '@/components/digitsOf';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { ActionType as LoginActionType, updatePhoneNumber } from '@/features/login/actions';
import { authTokenSelector } from '@/features/login/selectors';
import { getRegistration, parseGetRegistrationResponse, verifySMSCode } from '@/features/register/api';
import { upToDate } from '@/workflow/upToDate';
import { onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  authenticationCodeFailureAction,
  authenticationCodeSuccessAction,
  updatePhoneNumberFailureAction,
  updatePhoneNumberSuccessAction,
  type authenticationCodeRequestAction,
  type updatePhoneNumberRequestAction,
} from './actions';
import { parseUpdatePhoneNumberResponse, postPhoneNumber } from './api';
import { authenticateMobilePhoneSelector, authenticationRequestingSelector } from './selectors';

export function* UpdatePhoneNumberRequestSaga({
  phoneNumber,
}: ReturnType<typeof updatePhoneNumberRequestAction>) {
  parseUpdatePhoneNumberResponse(yield* call(postPhoneNumber, phoneNumber));
  yield* put(updatePhoneNumberSuccessAction());
}

export function* AuthenticationRequestSaga({
  authenticationCode,
}: ReturnType<typeof authenticationCodeRequestAction>) {
  // The number that the code was sent to, whatever the member does until the answer.
  const phoneNumber = yield* select(authenticateMobilePhoneSelector);
  const token = yield* select(authTokenSelector);
  try {
    yield* makeSure<true>(
      function* () {
        return parseUpdatePhoneNumberResponse(yield* call(verifySMSCode, token, authenticationCode, true));
      },
      function* () {
        const { mobilePhone } = parseGetRegistrationResponse(yield* call(getRegistration, token, true));
        return Boolean(phoneNumber && digitsOf(mobilePhone ?? '') === digitsOf(phoneNumber)) || undefined;
      },
      { isOnce: true },
    );
  } catch (error) {
    // Whoever has sent another number waits for that one's code.
    if ((yield* select(authenticateMobilePhoneSelector)) !== phoneNumber) return;
    throw error;
  }
  if (phoneNumber) yield* put(updatePhoneNumber(phoneNumber));
  if (yield* select(authenticationRequestingSelector)) yield* put(authenticationCodeSuccessAction());
}

/** The number may have been changed by a code whose answer was lost. */
export function* ReadPhoneNumberSaga() {
  const token = yield* select(authTokenSelector);
  const reply = yield* upToDate(LoginActionType.UpdateCurrentPhoneNumber, () => getRegistration(token, true));
  const { mobilePhone } = parseGetRegistrationResponse(reply);
  if (mobilePhone) yield* put(updatePhoneNumber(mobilePhone));
}

export function* ChangePhoneNumberSaga() {
  yield* onFirst(ActionType.UpdatePhoneNumberRequest, UpdatePhoneNumberRequestSaga, {
    failed: told(updatePhoneNumberFailureAction),
  });
  // Whoever is shown the number begins anew.
  yield* onLatest(ActionType.ResetAll, ReadPhoneNumberSaga);
  yield* onLatest(ActionType.AuthenticationRequest, AuthenticationRequestSaga, {
    failed: told(authenticationCodeFailureAction),
  });
}

import { call, fork, put, select } from 'typed-redux-saga';

import { loginCompleted } from '@/features/login/actions';
import { authTokenSelector, uniqueKeySelector } from '@/features/login/selectors';
import { getRegistration, parseGetRegistrationResponse } from '@/features/register/api';
import { guarded } from '@/workflow/watch';

/** The former client on iPhones kept no key, and without one the member hears of no message, like or call. */
export function* FetchMissingKeySaga() {
  const token = yield* select(authTokenSelector);
  if (!token || (yield* select(uniqueKeySelector))) return;
  const reply = yield* call(getRegistration, token, true);
  const { uniqueKey, mobilePhone } = parseGetRegistrationResponse(reply);
  if (uniqueKey) yield* put(loginCompleted({ uniqueKey, ...(mobilePhone && { mobilePhone }) }));
}

/** What fails is tried again at the next start. */
export function* MigrationSaga() {
  yield* fork(guarded, FetchMissingKeySaga, { type: 'FetchMissingKey' });
}

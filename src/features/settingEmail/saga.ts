import { call, put, select } from 'typed-redux-saga';

import { failureText } from '@/features/errorInterceptor/tellFailure';
import { authTokenSelector } from '@/features/login/selectors';
import { getRegistration, parseGetRegistrationResponse } from '@/features/register/api';
import { onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchRegistrationFailed,
  fetchRegistrationRequested,
  fetchRegistrationSucceeded,
  updateEmailFailed,
  updateEmailSucceeded,
  type updateEmailRequested,
} from './actions';
import { parseUpdateEmailResponse, postEmail } from './api';

export function* FetchRegistrationRequestedSaga() {
  const token = yield* select(authTokenSelector);
  const { email } = parseGetRegistrationResponse(yield* call(getRegistration, token));
  yield* put(fetchRegistrationSucceeded({ email }));
}

export function* UpdateEmailRequestSaga({ payload: { email } }: ReturnType<typeof updateEmailRequested>) {
  const { message } = parseUpdateEmailResponse(yield* call(postEmail, email));
  yield* put(updateEmailSucceeded({ message }));
  // The form opens with what was read last: the former address would be saved again.
  yield* put(fetchRegistrationRequested());
}

export function* SettingEmailSaga() {
  yield* onLatest(ActionType.FetchRegistrationRequested, FetchRegistrationRequestedSaga, {
    failed: fetchRegistrationFailed,
  });
  yield* onFirst(ActionType.UpdateEmailRequested, UpdateEmailRequestSaga, {
    failed: (error) => updateEmailFailed({ message: failureText(error) }),
  });
}

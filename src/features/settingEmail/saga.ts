import { isAxiosError } from 'axios';
import { put, select } from 'typed-redux-saga';

import { failureOf } from '@/api/http';
import { credentialsSelector } from '@/features/login/selectors';
import { getRegistration, parseGetRegistrationResponse } from '@/features/register/api';
import { t } from '@/localization/translate';
import { answerTo } from '@/workflow/answerTo';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchRegistrationFailed,
  fetchRegistrationSucceeded,
  updateEmailFailed,
  updateEmailSucceeded,
  type updateEmailRequested,
} from './actions';
import { parseUpdateEmailResponse, postEmail } from './api';

export function* FetchRegistrationRequestedSaga() {
  const member = yield* select(credentialsSelector);
  if (!member) return;
  const registration = parseGetRegistrationResponse(
    yield* answerTo(() => getRegistration(member.token, member.country)),
  );
  yield* put(
    registration ? fetchRegistrationSucceeded({ email: registration.email }) : fetchRegistrationFailed(),
  );
}

export function* UpdateEmailRequestSaga({ payload: { email } }: ReturnType<typeof updateEmailRequested>) {
  const member = yield* select(credentialsSelector);
  if (!member) return;
  const { result, message } = parseUpdateEmailResponse(
    yield* answerTo(() => postEmail(member.token, email, member.country)),
  );
  yield* put(result ? updateEmailSucceeded({ message }) : updateEmailFailed({ message }));
}

/** In the member's language, which the error's own text is not. */
function messageOf(error: unknown): string {
  const { status, errorMessage } = failureOf(error);
  if (errorMessage) return errorMessage;
  return isAxiosError(error) && status === undefined
    ? t('netInfo.OfflineDescription')
    : t('common.crash.Message');
}

export function* SettingEmailSaga() {
  yield* onLatest(ActionType.FetchRegistrationRequested, FetchRegistrationRequestedSaga, {
    failed: fetchRegistrationFailed,
  });
  yield* onLatest(ActionType.UpdateEmailRequested, UpdateEmailRequestSaga, {
    failed: (error) => updateEmailFailed({ message: messageOf(error) }),
  });
}

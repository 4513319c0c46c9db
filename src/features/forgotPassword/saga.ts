import { call, put } from 'typed-redux-saga';

import { isFinal } from '@/api/envelope';
import { wire } from '@/api/record';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  forgotPasswordFailed,
  forgotPasswordSucceeded,
  type forgotPasswordRequested,
} from './actions';
import { postForgotPassword } from './api';

const failure = (reason: string) => `ForgotPassword not reset => ${reason}`;

export function* ForgotPasswordRequest(emailOrPhone: string) {
  const { result, message } = wire((yield* call(postForgotPassword, emailOrPhone)).data);
  if (result === false) {
    yield* put(forgotPasswordFailed(failure(String(message ?? ''))));
    return;
  }
  yield* put(forgotPasswordSucceeded());
  showAlert(
    t('forgotPassword.alert.Title'),
    t('forgotPassword.alert.Body'),
    [{ text: t('forgotPassword.alert.SubmitButton') }],
    { cancelable: false },
  );
}

export function* ForgotPasswordFlow({ emailOrPhone }: ReturnType<typeof forgotPasswordRequested>) {
  yield* ForgotPasswordRequest(emailOrPhone);
}

export function* ForgotPasswordSaga() {
  yield* onLatest(ActionType.ForgotPasswordRequested, ForgotPasswordFlow, {
    failed: (error) => {
      tellFailure(error);
      const reason = error instanceof Error ? error.message : '';
      // Whoever isn't reached, or has trouble of its own, knows nothing about the member.
      return forgotPasswordFailed(failure(reason), isFinal(error));
    },
  });
}

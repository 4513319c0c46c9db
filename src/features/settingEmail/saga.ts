import { call, put, select } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { failureText, tellFailure } from '@/features/errorInterceptor/tellFailure';
import { authTokenSelector } from '@/features/login/selectors';
import { getRegistration, parseGetRegistrationResponse } from '@/features/register/api';
import { t } from '@/localization/translate';
import { currentRouteName } from '@/routes/navigationRef';
import { RouteName } from '@/routes/routeName';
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
  const message = yield* makeSure(
    function* () {
      return parseUpdateEmailResponse(yield* call(postEmail, email)).message;
    },
    function* () {
      const reply = yield* call(getRegistration, yield* select(authTokenSelector), true);
      return parseGetRegistrationResponse(reply).email === email.trim() ? t('common.Saved') : undefined;
    },
    { where: t('unsure.where.Setting') },
  );
  yield* put(updateEmailSucceeded({ message }));
  // The form opens with what was read last: the former address would be saved again.
  yield* put(fetchRegistrationRequested());
}

export function* SettingEmailSaga() {
  yield* onLatest(ActionType.FetchRegistrationRequested, FetchRegistrationRequestedSaga, {
    failed: fetchRegistrationFailed,
  });
  yield* onFirst(ActionType.UpdateEmailRequested, UpdateEmailRequestSaga, {
    failed: (error) => {
      // The form itself tells whoever is still there.
      if (currentRouteName() !== RouteName.SettingEmail) tellFailure(error);
      return updateEmailFailed({ message: failureText(error) });
    },
  });
}

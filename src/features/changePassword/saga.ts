import { call, put } from 'typed-redux-saga';

import { isUnclear } from '@/api/envelope';
import { told } from '@/features/errorInterceptor/tellFailure';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { goBackFrom } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { ActionType as StoreActionType } from '@/workflow/resetStore';
import { onEvery, onLatest } from '@/workflow/watch';

import {
  ActionType,
  updatePasswordFailureAction,
  updatePasswordSuccessAction,
  type updatePasswordRequestAction,
} from './actions';
import { parseUpdatePasswordResponse, postPassword } from './api';

/** A new password that may be in force already: the service's answer to it got lost. Only ever in memory. */
let perhapsInForce: string | undefined;

const forget = () => void (perhapsInForce = undefined);

function* changePassword(currentPassword: string, password: string) {
  const isSecondTry = password === perhapsInForce;
  try {
    parseUpdatePasswordResponse(yield* call(postPassword, currentPassword, password, isSecondTry));
  } catch (error) {
    if (isUnclear(error)) perhapsInForce = password;
    if (isUnclear(error) || !isSecondTry) throw error;
    // The former password is refused when the first try had worked; then the new one is the current one.
    parseUpdatePasswordResponse(yield* call(postPassword, password, password));
  }
  forget();
}

export function* UpdatePasswordRequestSaga({
  currentPassword,
  password,
}: ReturnType<typeof updatePasswordRequestAction>) {
  yield* changePassword(currentPassword, password);
  showAlert(t('settings.passwordSetting.Update'), '', [{ text: t('common.OK') }]);
  yield* put(updatePasswordSuccessAction());
  goBackFrom(RouteName.ChangePassword);
}

function* forgetMember() {
  yield* call(forget);
}

export function* ChangePasswordSaga() {
  yield* onEvery(StoreActionType.ResetStore, forgetMember, { outlivesLogin: true });
  yield* onLatest(ActionType.UpdatePasswordRequest, UpdatePasswordRequestSaga, {
    failed: told(updatePasswordFailureAction),
  });
}

import { call, put, select } from 'typed-redux-saga';

import { isFinal, isUnclear } from '@/api/envelope';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { tellFailure, Unsure } from '@/features/errorInterceptor/tellFailure';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { goBackFrom } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { getState } from '@/store/instance';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  updatePasswordFailureAction,
  updatePasswordSuccessAction,
  type updatePasswordRequestAction,
} from './actions';
import { parseUpdatePasswordResponse, postPassword } from './api';
import { isUnclearSelector } from './selectors';

function* post(currentPassword: string, password: string) {
  parseUpdatePasswordResponse(yield* call(postPassword, currentPassword, password, true));
  return true;
}

/** Who has the new password as the current one has changed it already, also by an earlier try. */
function* isInForce(password: string) {
  try {
    return yield* post(password, password);
  } catch (error) {
    if (!isFinal(error)) throw error;
    return undefined;
  }
}

export function* UpdatePasswordRequestSaga({
  currentPassword,
  password,
}: ReturnType<typeof updatePasswordRequestAction>) {
  yield* makeSure(
    () => post(currentPassword, password),
    () => isInForce(password),
    // Each refusal may count as a wrong try.
    { isInDoubt: yield* select(isUnclearSelector) },
  );
  showAlert(t('settings.passwordSetting.Update'), '', [{ text: t('common.OK') }]);
  yield* put(updatePasswordSuccessAction());
  goBackFrom(RouteName.ChangePassword);
}

export function* ChangePasswordSaga() {
  yield* onLatest(ActionType.UpdatePasswordRequest, UpdatePasswordRequestSaga, {
    failed: (error) => {
      tellFailure(error);
      // Only an answer ends the doubt that an earlier try has left.
      const wasUnclear = isUnclearSelector(getState()) && !isFinal(error);
      // What got none may be done later than anybody looked. Offline, nothing has left the phone.
      const isOpen = error instanceof Unsure || (isUnclear(error) && getState().netInfo.isConnected);
      return updatePasswordFailureAction(wasUnclear || isOpen);
    },
  });
}

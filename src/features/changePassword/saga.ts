import { put, select } from 'typed-redux-saga';

import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { credentialsSelector } from '@/features/login/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { goBackFrom } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { answerTo } from '@/workflow/answerTo';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  updatePasswordFailureAction,
  updatePasswordSuccessAction,
  type updatePasswordRequestAction,
} from './actions';
import { parseUpdatePasswordResponse, postPassword } from './api';

export function* UpdatePasswordRequestSaga({
  currentPassword,
  password,
}: ReturnType<typeof updatePasswordRequestAction>) {
  const member = yield* select(credentialsSelector);
  if (!member) return;
  const reply = yield* answerTo(() => postPassword(member.token, currentPassword, password, member.country));
  if (!parseUpdatePasswordResponse(reply)) {
    tellFailure(reply);
    yield* put(updatePasswordFailureAction());
    return;
  }
  showAlert(t('settings.passwordSetting.Update'), '', [{ text: t('common.OK') }]);
  yield* put(updatePasswordSuccessAction());
  goBackFrom(RouteName.ChangePassword);
}

export function* ChangePasswordSaga() {
  yield* onLatest(ActionType.UpdatePasswordRequest, UpdatePasswordRequestSaga, {
    failed: (error) => {
      tellFailure(error);
      return updatePasswordFailureAction();
    },
  });
}

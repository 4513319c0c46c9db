import type { UnknownAction } from 'redux';
import { call, put, race, select, delay, take } from 'typed-redux-saga';

import { bugsnagUserID } from '@/api/servers';
import { saveVersionInfoRequested } from '@/features/deviceInfo/actions';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { foregroundValidateRequested } from '@/features/foregroundValidation/actions';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { fetchManagePointsRequested } from '@/features/managePoints/actions';
import { changeStatusRequested, PasscodeStatus } from '@/features/numberScreen/actions';
import { clearPinStatus } from '@/features/numberScreen/pin';
import { updateDeviceTokenRequested } from '@/features/pushNotification/actions';
import { deviceTokenSelector } from '@/features/pushNotification/selectors';
import { visibleDailyPickupModal } from '@/features/register/actions';
// oxlint-disable-next-line no-restricted-imports -- Signing in waits until the choices for the filters are there.
import { FiltersFetchRequestedSaga } from '@/features/searchFilter/saga';
import { countrySelector } from '@/features/welcome/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { crashReports } from '@/platform/crashReports/crashReports';
import { resetStore } from '@/workflow/resetStore';
import { dispatch } from '@/store/instance';
import { onLatest, withinLogin } from '@/workflow/watch';

import {
  ActionType,
  approveLogoutRequest,
  dismissLogoutPrompt,
  loginFailed,
  loginSucceeded,
  LogoutActionType,
  type loginRequested,
} from './actions';
import { parseLoginResponse, postLogin } from './api';

/** A secure storage that doesn't answer must not keep a member signed in. */
const pinDeletionLimitMs = 2000;

export function* LoginRequestedSaga({ emailOrPhone, password }: ReturnType<typeof loginRequested>) {
  const { token, personalInfo } = parseLoginResponse(yield* call(postLogin, emailOrPhone, password));
  yield* put(loginSucceeded(token, personalInfo));
  crashReports.setUser(bugsnagUserID(personalInfo.id, yield* select(countrySelector)));
  yield* withinLogin(loadAfterSigningIn);
}

/** In this order; the choices for filters and profiles may hold up the rest until they are there. */
function* loadAfterSigningIn() {
  // Before the profile is there: with it the signed-in screens appear, and a passcode would be somebody else's.
  yield* put(changeStatusRequested(PasscodeStatus.Unset));
  void clearPinStatus();
  yield* put(fetchMyProfileRequested());
  yield* FiltersFetchRequestedSaga();
  yield* put(fetchManagePointsRequested());
  yield* put(foregroundValidateRequested());
  yield* put(saveVersionInfoRequested());
  yield* put(visibleDailyPickupModal(true));
  const deviceToken = yield* select(deviceTokenSelector);
  if (deviceToken) yield* put(updateDeviceTokenRequested(deviceToken));
}

export const dispatchLogoutDismiss = () => void dispatch(dismissLogoutPrompt());
export const dispatchLogoutApprove = () => void dispatch(approveLogoutRequest());

export function* LogoutRequestedSaga() {
  showAlert(
    t('settings.logout.Title'),
    undefined,
    [
      { text: t('settings.logout.dismiss'), style: 'cancel', onPress: dispatchLogoutDismiss },
      { text: t('settings.logout.accept'), onPress: dispatchLogoutApprove },
    ],
    { cancelable: true },
  );
  const answer = yield* take(Object.values(LogoutActionType));
  if (answer.type !== LogoutActionType.ApproveLogoutRequest) return;
  // While the login still stands: this phone gets no more of its pushes, however long it takes to tell the service.
  yield* put(updateDeviceTokenRequested(''));
  // A passcode left behind would lock the next member out.
  yield* race({ deleted: call(clearPinStatus), limit: delay(pinDeletionLimitMs) });
  yield* put(resetStore());
  crashReports.setUser(undefined);
}

export function* LoginFlowSaga(action: UnknownAction) {
  if (action.type === ActionType.LoginRequested) {
    yield* LoginRequestedSaga(action as ReturnType<typeof loginRequested>);
  } else {
    yield* LogoutRequestedSaga();
  }
}

export function* LoginSaga() {
  yield* onLatest([ActionType.LoginRequested, ActionType.LogoutRequested], LoginFlowSaga, {
    outlivesLogin: true,
    failed: (error, action) => {
      if (action.type !== ActionType.LoginRequested) return undefined;
      tellFailure(error);
      return loginFailed();
    },
  });
}

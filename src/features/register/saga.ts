import { AxiosError, type AxiosResponse } from 'axios';
import type { UnknownAction } from 'redux';
import { call, put, race, select, take } from 'typed-redux-saga';

import { Gender } from '@/api/gender';
import { failureOf } from '@/api/http';
import { wire } from '@/api/profileRecords';
import { bugsnagUserID, ErrorCode, isIndonesia, type Country } from '@/api/servers';
import { AdjustTrackEventIdentifier, trackAdjustEvent } from '@/features/adjust/events';
import { saveVersionInfoRequested } from '@/features/deviceInfo/actions';
import { isUnauthorized } from '@/features/errorInterceptor/saga';
import { foregroundValidateRequested } from '@/features/foregroundValidation/actions';
import { showFriendInvitation } from '@/features/friendInvitation/actions';
import { loginSucceeded } from '@/features/login/actions';
import { parseLoginResponse, postLogin } from '@/features/login/api';
import type { Login } from '@/features/login/records';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { fetchManagePointsRequested } from '@/features/managePoints/actions';
import { changeStatusRequested, PasscodeStatus } from '@/features/numberScreen/actions';
import { clearPinStatus } from '@/features/numberScreen/pin';
import { fetchBodyShapeMasterRequest } from '@/features/profileRegistration/actions';
import { updateDeviceTokenRequested } from '@/features/pushNotification/actions';
import { deviceTokenSelector } from '@/features/pushNotification/selectors';
import { filtersFetchRequested } from '@/features/searchFilter/actions';
import { countrySelector } from '@/features/welcome/selectors';
import { t } from '@/localization/translate';
import { crashReports } from '@/platform/crashReports/crashReports';
import { device } from '@/platform/device/device';
import { marketing } from '@/platform/marketing/marketing';
import { getState } from '@/store/instance';
import type { RootState } from '@/store/rootReducer';
import { answerTo } from '@/workflow/answerTo';
import { onFirst, onLatest, withinLogin } from '@/workflow/watch';

import {
  ActionType,
  deleteBeforeCreateRequest,
  requestResendCode,
  setAgeValidity,
  setAuthToken,
  setCreateToken,
  setDOBValidity,
  setPrefectures,
  stepForward,
  submitFailed,
  submitFinalStep,
  submitSucceeded,
  visibleCheckAppTrackingModal,
  type submitStep1,
} from './actions';
import {
  createUserFirstStep,
  createUserStep1,
  createUserStep3,
  getAllPrefectures,
  getRegistration,
  parseCreateUserResponse,
  parseGetRegistrationResponse,
  parsePrefecturesResponse,
  parseVerifyResponse,
  personalInfoOf,
  postVersionInfo,
  resendCode,
  verifySMSCode,
} from './api';
import { isAtLeast, isCredible, parseBirthday } from './birthday';
import { DeviceEntrySaga } from './deviceEntry';
import { authTokenSelector, beforeCreateInfoSelector, createTokenSelector } from './selectors';
import { appTrackingModalDisplayUser } from './steps';

/** What the member reads beside the button that didn't work. */
function messageOf(error: unknown): string {
  const { status, errorMessage } = failureOf(error);
  if (errorMessage) return errorMessage;
  const unreachable = error instanceof AxiosError && status === undefined;
  return unreachable ? t('netInfo.OfflineDescription') : t('registration.failed');
}

const refusal = ({ data }: AxiosResponse<unknown>) => {
  const { message } = wire(data);
  return submitFailed(typeof message === 'string' && message ? message : t('registration.failed'));
};

const refusesCreateToken = (error: unknown) => {
  const { status, errorCode } = failureOf(error);
  return isUnauthorized(status, errorCode);
};
/** The status alone could also be said of a wrong code. */
const refusesAuthToken = (error: unknown) => failureOf(error).errorCode === ErrorCode.Unauthenticated;

/**
 * The answer to a step of the registration under way; nothing once the member has begun another one, or
 * has gone to another country's service. A token that the service has dropped would fail every further
 * try, so the registration starts over.
 */
function* answerToStep(
  tokenSelector: (state: RootState) => string | null,
  refusesToken: (error: unknown) => boolean,
  send: (state: RootState) => Promise<AxiosResponse<unknown>>,
) {
  const state = yield* select((current: RootState) => current);
  const isOver = () =>
    tokenSelector(getState()) !== tokenSelector(state) ||
    getState().register.countryCode !== state.register.countryCode;
  try {
    const { response } = (yield* race({
      response: call(answerTo, () => send(state)),
      over: take(isOver),
    })) as { response?: AxiosResponse<unknown> };
    return response;
  } catch (error) {
    if (!refusesToken(error)) throw error;
    yield* put(submitFailed(messageOf(error)));
    yield* put(setCreateToken(null));
    return undefined;
  }
}

export function* SubmitFirstStepSaga() {
  const response = yield* answerToStep(
    createTokenSelector,
    () => false,
    ({ register, welcome, pushNotification }) =>
      createUserFirstStep(welcome.status, register.gender, pushNotification.deviceToken),
  );
  if (response) yield* goOnUnderNewToken(response);
}

function* goOnUnderNewToken(response: AxiosResponse<unknown>) {
  const token = parseCreateUserResponse(response)?.userCreateToken;
  if (!token) {
    yield* put(refusal(response));
    return;
  }
  yield* put(submitSucceeded());
  yield* put(setCreateToken(token));
  yield* put(stepForward());
}

export function* SubmitStep1Saga({ isStudent }: ReturnType<typeof submitStep1>) {
  const { dobYear, dobMonth, dobDay } = yield* select((state: RootState) => state.register);
  const birthday = parseBirthday(dobYear, dobMonth, dobDay);
  const isDateWrong = !birthday || !isCredible(birthday);
  if (isDateWrong || isStudent || !isAtLeast(18, birthday)) {
    yield* put(submitFailed());
    yield* put(isDateWrong ? setDOBValidity(false) : setAgeValidity(false));
    return;
  }
  const response = yield* answerToStep(createTokenSelector, refusesCreateToken, ({ register, welcome }) =>
    createUserStep1(
      register.createToken,
      [dobYear, dobMonth, dobDay].join('-'),
      welcome.status,
      register.nickname,
      register.location?.id,
    ),
  );
  if (response) yield* goOnUnderNewToken(response);
}

export function* SubmitStep3Saga() {
  const response = yield* answerToStep(createTokenSelector, refusesCreateToken, ({ register, welcome }) =>
    createUserStep3(
      register.createToken,
      register.phone,
      register.password,
      welcome.status,
      welcome.status?.itu_code,
      register.email,
    ),
  );
  if (!response) return;
  const created = parseCreateUserResponse(response);
  if (!created?.authToken) {
    yield* put(refusal(response));
    return;
  }
  yield* put(submitSucceeded());
  yield* put(setAuthToken(created.authToken, created.userId));
  // The account exists: a report that gets lost must not hold its owner up.
  postVersionInfo(created.authToken, yield* select(countrySelector)).catch(() => undefined);
  const deviceToken = yield* select(deviceTokenSelector);
  if (deviceToken) yield* put(updateDeviceTokenRequested(deviceToken));
  yield* put(stepForward());
}

export function* authenticatePhone() {
  const response = yield* answerToStep(authTokenSelector, refusesAuthToken, ({ register, welcome }) =>
    verifySMSCode(register.authToken, register.authenticationCode, welcome.status),
  );
  if (!response) return;
  if (!parseVerifyResponse(response)) {
    yield* put(refusal(response));
    return;
  }
  const gender = yield* select((state: RootState) => state.register.gender);
  trackAdjustEvent(
    gender === Gender.Man
      ? AdjustTrackEventIdentifier.DoneMaleSmsAuthenticate
      : AdjustTrackEventIdentifier.DoneFemaleSmsAuthenticate,
  );
  marketing.track('registeration_confirm_telephone_complete');
  yield* put(submitFinalStep());
}

export function* onRequestResendCode({ requestType, callback }: ReturnType<typeof requestResendCode>) {
  const response = yield* answerToStep(authTokenSelector, refusesAuthToken, ({ register, welcome }) =>
    resendCode(register.authToken, register.phone, register.email, requestType, welcome.status),
  );
  if (!response) return;
  if (!parseVerifyResponse(response)) {
    yield* put(refusal(response));
    return;
  }
  yield* put(submitSucceeded());
  callback?.();
}

/**
 * The key that names the member's socket rooms comes with the registration. A service that leaves it out
 * tells it to whoever signs in.
 */
async function withUniqueKey(login: Login, { register }: RootState, country: Country): Promise<Login> {
  const identifier = isIndonesia(country) ? register.email : register.phone;
  if (login.personalInfo.uniqueKey || !identifier || !register.password) return login;
  const signedIn = await postLogin(identifier, register.password, country).catch(() => undefined);
  return (signedIn && parseLoginResponse(signedIn)) ?? login;
}

/** The new member's login; nothing when the registration is over, or the service refuses. */
function* newLogin() {
  const response = yield* answerToStep(authTokenSelector, refusesAuthToken, ({ register, welcome }) =>
    getRegistration(register.authToken, welcome.status),
  );
  if (!response) return undefined;
  const state = yield* select((current: RootState) => current);
  const registration = parseGetRegistrationResponse(response);
  const id = registration?.userId ?? state.register.userId;
  if (!registration || !id || !state.register.authToken) {
    yield* put(refusal(response));
    return undefined;
  }
  const login = { token: state.register.authToken, personalInfo: personalInfoOf(registration, id) };
  return yield* call(withUniqueKey, login, state, state.welcome.status);
}

export function* SubmitFinalStepSaga() {
  const login = yield* withinLogin(newLogin);
  if (!login) return;
  yield* put(submitSucceeded());
  yield* put(setAuthToken(login.token, login.personalInfo.id));
  yield* put(loginSucceeded(login.token, login.personalInfo));
  crashReports.setUser(bugsnagUserID(login.personalInfo.id, yield* select(countrySelector)));
  yield* put(fetchMyProfileRequested());
  yield* put(filtersFetchRequested());
  yield* put(fetchBodyShapeMasterRequest());
  yield* put(fetchManagePointsRequested());
  yield* put(saveVersionInfoRequested());
  yield* put(foregroundValidateRequested());
  yield* put(changeStatusRequested(PasscodeStatus.Unset));
  yield* endVisit();
  void clearPinStatus();
  const { shouldCheckAppTracking } = yield* select((state: RootState) => state.register);
  yield* put(
    shouldCheckAppTracking && appTrackingModalDisplayUser
      ? visibleCheckAppTrackingModal(true)
      : showFriendInvitation(),
  );
}

/** A man who had looked at example members is no visitor any more; his phone now belongs to his account. */
function* endVisit() {
  const gender = yield* select((state: RootState) => state.register.gender);
  const visit = yield* select(beforeCreateInfoSelector);
  if (gender !== Gender.Man || !visit) return;
  const deviceToken = (yield* select(deviceTokenSelector)) || visit.deviceToken;
  if (deviceToken) yield* put(updateDeviceTokenRequested(deviceToken));
  yield* put(deleteBeforeCreateRequest(yield* call(device.uniqueId), device.platformType));
}

const workers: Record<string, (action: never) => Generator<unknown, unknown>> = {
  [ActionType.SubmitFirstStep]: SubmitFirstStepSaga,
  [ActionType.SubmitStep1]: SubmitStep1Saga,
  [ActionType.SubmitStep2]: SubmitStep3Saga,
  [ActionType.AuthenticatePhone]: authenticatePhone,
  [ActionType.RequestResendCode]: onRequestResendCode,
};

export function* RegisterFlowSaga(action: UnknownAction) {
  // The final step signs the member in, and goes on from there.
  if (action.type === ActionType.SubmitFinalStep) yield* SubmitFinalStepSaga();
  else yield* withinLogin(() => workers[action.type]!(action as never));
}

export function* fetchPrefectures() {
  const country = yield* select(countrySelector);
  const reply = parsePrefecturesResponse(yield* answerTo(() => getAllPrefectures(country)));
  yield* put(setPrefectures(reply?.contents ?? []));
}

const options = {
  outlivesLogin: true,
  failed: (error: unknown) => submitFailed(messageOf(error)),
};

export function* RegisterSaga() {
  // Each of these uses up the token that it carries, so it is never sent twice.
  yield* onFirst([ActionType.SubmitStep1, ActionType.SubmitStep2], RegisterFlowSaga, options);
  // One after the other: a new code makes the check of an old one pointless.
  yield* onLatest(
    [
      ActionType.SubmitFirstStep,
      ActionType.AuthenticatePhone,
      ActionType.RequestResendCode,
      ActionType.SubmitFinalStep,
    ],
    RegisterFlowSaga,
    options,
  );
  yield* onLatest(ActionType.FetchPrefectures, fetchPrefectures, { failed: () => setPrefectures([]) });
  yield* DeviceEntrySaga();
}

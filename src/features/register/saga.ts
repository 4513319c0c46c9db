import type { AxiosResponse } from 'axios';
import type { UnknownAction } from 'redux';
import { call, delay, put, race, select, take } from 'typed-redux-saga';

import { Gender } from '@/api/gender';
import { isUnclear } from '@/api/envelope';
import { failureOf } from '@/api/http';
import { UnexpectedReply } from '@/api/record';
import { bugsnagUserID, ErrorCode, isIndonesia, isUnauthorized } from '@/api/servers';
import { AdjustTrackEventIdentifier, trackAdjustEvent } from '@/features/adjust/events';
import { saveVersionInfoRequested } from '@/features/deviceInfo/actions';
import { busyText, failureText, tellFailure } from '@/features/errorInterceptor/tellFailure';
import { foregroundValidateRequested } from '@/features/foregroundValidation/actions';
import { showFriendInvitation } from '@/features/friendInvitation/actions';
import { KarteEvent } from '@/features/karte/events';
import { Karte } from '@/features/karte/karte';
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
import { getState } from '@/store/instance';
import type { RootState } from '@/store/rootReducer';
import { onFirst, onLatest, withinLogin } from '@/workflow/watch';

import {
  ActionType,
  deleteBeforeCreateRequest,
  requestResendCode,
  setAgeValidity,
  setAuthToken,
  setCreateToken,
  setDOBValidity,
  setEmail,
  setPhone,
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
const messageOf = (error: unknown) => failureText(error, t('registration.failed'));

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
      response: call(send, state),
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
    ({ register, pushNotification }) => createUserFirstStep(register.gender, pushNotification.deviceToken),
  );
  if (response) yield* goOnUnderNewToken(response);
}

function* goOnUnderNewToken(response: AxiosResponse<unknown>) {
  const { userCreateToken: token } = parseCreateUserResponse(response);
  if (!token) throw new UnexpectedReply('registration with a token');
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
  const response = yield* answerToStep(createTokenSelector, refusesCreateToken, ({ register }) =>
    createUserStep1(
      register.createToken,
      [dobYear, dobMonth, dobDay].join('-'),
      register.nickname,
      register.location?.id,
    ),
  );
  if (response) yield* goOnUnderNewToken(response);
}

/** By what the country knows its members. The other may still stand there from a country that was left. */
const contactOf = ({ register, welcome }: RootState) =>
  isIndonesia(welcome.status) ? { phone: '', email: register.email } : { phone: register.phone, email: null };

export function* SubmitStep3Saga() {
  const response = yield* answerToStep(createTokenSelector, refusesCreateToken, (state) => {
    const { phone, email } = contactOf(state);
    const { createToken, password } = state.register;
    return createUserStep3(createToken, phone, password, state.welcome.status?.itu_code, email);
  });
  if (!response) return;
  const { authToken, userId } = parseCreateUserResponse(response);
  if (!authToken) throw new UnexpectedReply('account with a token');
  yield* put(submitSucceeded());
  yield* put(setAuthToken(authToken, userId));
  // The account exists: a report that gets lost must not hold its owner up.
  postVersionInfo(authToken).catch(() => undefined);
  const deviceToken = yield* select(deviceTokenSelector);
  if (deviceToken) yield* put(updateDeviceTokenRequested(deviceToken));
  yield* put(stepForward());
}

/** A code counts once: of an earlier try, or of what comes after it, the answer may have got lost. */
function* isCodeAccepted() {
  try {
    const response = yield* answerToStep(
      authTokenSelector,
      () => false,
      ({ register }) => getRegistration(register.authToken, true),
    );
    return response !== undefined && parseGetRegistrationResponse(response).smsConfirmed;
  } catch {
    return false;
  }
}

export function* authenticatePhone() {
  try {
    const response = yield* answerToStep(authTokenSelector, refusesAuthToken, ({ register }) =>
      verifySMSCode(register.authToken, register.authenticationCode, true),
    );
    if (!response) return;
    parseVerifyResponse(response);
  } catch (error) {
    if (!(yield* isCodeAccepted())) {
      if (failureOf(error).status !== undefined) tellFailure(error, busyText);
      throw error;
    }
  }
  const gender = yield* select((state: RootState) => state.register.gender);
  trackAdjustEvent(
    gender === Gender.Man
      ? AdjustTrackEventIdentifier.DoneMaleSmsAuthenticate
      : AdjustTrackEventIdentifier.DoneFemaleSmsAuthenticate,
  );
  Karte.track(KarteEvent.registerationConfirmTelephoneComplete);
  yield* put(submitFinalStep());
}

export function* onRequestResendCode({
  requestType,
  callback,
  former,
}: ReturnType<typeof requestResendCode>) {
  try {
    const response = yield* answerToStep(authTokenSelector, refusesAuthToken, (state) => {
      const { phone, email } = contactOf(state);
      return resendCode(state.register.authToken, phone, email, requestType);
    });
    if (!response) return;
    parseVerifyResponse(response);
  } catch (error) {
    // Whether a lost request had arrived nobody knows: there the correction stays.
    if (former !== undefined && !isUnclear(error)) {
      const byEmail = isIndonesia(yield* select(countrySelector));
      yield* put(byEmail ? setEmail(former) : setPhone(former));
    }
    throw error;
  }
  yield* put(submitSucceeded());
  callback?.();
}

/** The new member waits for it, and can do without. */
const hiddenSignInLimitMs = 5000;

/**
 * The key that names the member's socket rooms comes with the registration. A service that leaves it out
 * tells it to whoever signs in. Phone and password may also open another account, whose login is none of ours.
 */
function* withUniqueKey(login: Login, state: RootState) {
  const { register } = state;
  const { phone, email } = contactOf(state);
  const identifier = phone || email;
  if (login.personalInfo.uniqueKey || !identifier || !register.password) return login;
  try {
    const { reply } = yield* race({
      reply: call(postLogin, identifier, register.password, true),
      limit: delay(hiddenSignInLimitMs),
    });
    const signedIn = reply && parseLoginResponse(reply);
    return signedIn?.personalInfo.id === login.personalInfo.id ? signedIn : login;
  } catch {
    return login;
  }
}

/** The new member's login; nothing when the registration is over, or the service refuses. */
function* newLogin() {
  const response = yield* answerToStep(authTokenSelector, refusesAuthToken, ({ register }) =>
    getRegistration(register.authToken),
  );
  if (!response) return undefined;
  const state = yield* select((current: RootState) => current);
  const registration = parseGetRegistrationResponse(response);
  const id = registration.userId ?? state.register.userId;
  if (!id || !state.register.authToken) throw new UnexpectedReply('registration of a member');
  const login = { token: state.register.authToken, personalInfo: personalInfoOf(registration, id) };
  return yield* withUniqueKey(login, state);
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
  yield* sendDeviceToken();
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

/** The phone may have its token only now, or hold the one of a visitor: it belongs to the new account. */
function* sendDeviceToken() {
  const visit = yield* select(beforeCreateInfoSelector);
  const deviceToken = (yield* select(deviceTokenSelector)) || visit?.deviceToken;
  if (deviceToken) yield* put(updateDeviceTokenRequested(deviceToken));
}

/** A man who had looked at example members is no visitor any more. */
function* endVisit() {
  const gender = yield* select((state: RootState) => state.register.gender);
  const visit = yield* select(beforeCreateInfoSelector);
  if (gender !== Gender.Man || !visit) return;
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
  const { contents } = parsePrefecturesResponse(yield* call(getAllPrefectures));
  yield* put(setPrefectures(contents));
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

import type { UnknownAction } from 'redux';

import type { Gender } from '@/api/gender';
import type { CountryCode } from '@/api/servers';
import { ActionType as WelcomeActionType, type saveCountryRequested } from '@/features/welcome/actions';

import { ActionType, type RegisterAction } from './actions';
import type { BeforeCreateInfo, Prefecture } from './records';
import { RegistrationBasicInformationStep } from './steps';

export interface RegisterState {
  /** The step of the form that shows; 0 until the service has opened the registration. */
  activeStep: number;
  /** False once the member was turned away for their age, for good. */
  ageValidity: boolean;
  gender: Gender | null;
  /** The birthday's parts as typed. */
  dobYear: string | null;
  dobMonth: string | null;
  dobDay: string | null;
  isDobValid: boolean;
  nickname: string;
  prefectures: Prefecture[] | null;
  location: Prefecture | null;
  phone: string;
  password: string | null;
  authenticationCode: string | null;
  /** Names the registration towards the service; each step gives a new one. */
  createToken: string | null;
  authToken: string | null;
  requesting: boolean;
  failed: boolean;
  succeeded: boolean;
  visibleAppTrackingModal: boolean;
  shouldCheckAppTracking: boolean;
  userId?: number | null;
  visibleDailyPickupModal?: boolean;
  email: string | null;
  beforeCreateInfo?: BeforeCreateInfo;
  /** What the member reads about the last failure. */
  failureMessage?: string;
  /** The country whose service the tokens and the places belong to. */
  countryCode?: CountryCode;
}

export const initialState: RegisterState = {
  activeStep: 0,
  ageValidity: true,
  gender: null,
  dobYear: null,
  dobMonth: null,
  dobDay: null,
  isDobValid: true,
  nickname: '',
  prefectures: null,
  location: null,
  phone: '',
  password: null,
  authenticationCode: null,
  createToken: null,
  authToken: null,
  requesting: false,
  failed: false,
  succeeded: false,
  visibleAppTrackingModal: false,
  shouldCheckAppTracking: false,
  email: null,
};

const started = { requesting: true, failed: false, succeeded: false, failureMessage: undefined };
/** Whoever changes what was refused has read why. */
const corrected = { failureMessage: undefined };
const startedOver = {
  activeStep: 0,
  createToken: null,
  authToken: null,
  authenticationCode: null,
  failed: false,
};

/** After a restart: a step whose token is gone could never be finished. */
export function restoredRegistration(state: RegisterState): RegisterState {
  const { Step3 } = RegistrationBasicInformationStep;
  const token = state.activeStep >= Step3 ? state.authToken : state.createToken;
  return state.activeStep > 0 && !token ? { ...state, ...startedOver } : state;
}

export function signupReducer(state = initialState, unknown: UnknownAction): RegisterState {
  const action = unknown as RegisterAction | ReturnType<typeof saveCountryRequested>;
  switch (action.type) {
    case ActionType.StepForword:
      return { ...state, activeStep: Math.min(state.activeStep + 1, RegistrationBasicInformationStep.Step3) };
    case ActionType.SetAgeValidity:
      return { ...state, ageValidity: action.validityPayload };
    case ActionType.SetGender:
      return { ...state, gender: action.genderPayload };
    case ActionType.SetDobYear:
      return { ...state, dobYear: action.dobYearPayload };
    case ActionType.SetDobMonth:
      return { ...state, dobMonth: action.dobMonthPayload };
    case ActionType.SetDobDay:
      return { ...state, dobDay: action.dobDayPayload };
    case ActionType.SetDobValid:
      return { ...state, isDobValid: action.dobValidityPayload };
    case ActionType.SetNickname:
      return { ...state, nickname: action.nicknamePayload };
    case ActionType.FetchPrefectures:
      // An empty list is what a failed fetch left behind.
      return state.prefectures?.length === 0 ? { ...state, prefectures: null } : state;
    case ActionType.SetPrefectures:
      return { ...state, prefectures: action.prefecturePayload };
    case ActionType.SetLocation:
      return { ...state, location: action.locationPayload };
    case ActionType.SetPhone:
      return { ...state, phone: action.phonePayload, ...corrected };
    case ActionType.SetEmail:
      return { ...state, email: action.email, ...corrected };
    case ActionType.SetPassword:
      return { ...state, password: action.passwordPayload, ...corrected };
    case ActionType.SetAuthCode:
      return { ...state, authenticationCode: action.authCodePayload, ...corrected };
    case ActionType.SetCreateToken:
      return action.createTokenPayload === null
        ? { ...state, ...startedOver }
        : { ...state, createToken: action.createTokenPayload };
    case ActionType.SetAuthToken:
      return { ...state, authToken: action.authTokenPayload, userId: action.userId };
    case ActionType.SubmitStep1:
    case ActionType.SubmitStep2:
    case ActionType.AuthenticatePhone:
    case ActionType.RequestResendCode:
    case ActionType.SubmitFinalStep:
      return { ...state, ...started };
    case ActionType.SubmitFirstStep:
      // Whoever has to start over reads why in the first step; only a failure of this call itself is over.
      return { ...state, failed: false, ...(state.failed && corrected) };
    case ActionType.SubmitSuccess:
      return { ...state, requesting: false, failed: false, succeeded: true };
    case ActionType.SubmitFailure:
      return {
        ...state,
        requesting: false,
        failed: true,
        succeeded: false,
        failureMessage: action.message,
      };
    case ActionType.VisibleCheckAppTrackingModal:
      return { ...state, visibleAppTrackingModal: action.isVisible };
    case ActionType.CheckAppTracking:
      return { ...state, shouldCheckAppTracking: action.checkableAppTracking };
    case ActionType.VisibleDailyPickupModal:
      return { ...state, visibleDailyPickupModal: action.isVisible };
    case ActionType.PostBeforeCreateSuccess:
      return { ...state, beforeCreateInfo: action.content };
    case WelcomeActionType.SaveCountryRequested:
      return inCountry(state, action.status.country_code);
    default:
      return state;
  }
}

/** Another country is another service: neither its tokens nor its places are known there. */
function inCountry(state: RegisterState, countryCode: CountryCode): RegisterState {
  if (state.countryCode === countryCode) return state;
  if (state.countryCode === undefined) return { ...state, countryCode };
  return {
    ...state,
    ...startedOver,
    ...corrected,
    countryCode,
    requesting: false,
    prefectures: null,
    location: null,
  };
}

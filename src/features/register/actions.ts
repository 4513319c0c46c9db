import type { Gender } from '@/api/gender';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { BeforeCreateInfo, Prefecture } from './records';

export const ActionType = {
  StepForword: 'StepForword',
  SetAgeValidity: 'SetAgeValidity',
  SetGender: 'SetGender',
  SetDobYear: 'SetDobYear',
  SetDobMonth: 'SetDobMonth',
  SetDobDay: 'SetDobDay',
  SetDobValid: 'SetDobValid',
  SetNickname: 'SetNickname',
  FetchPrefectures: 'FetchPrefectures',
  SetPrefectures: 'SetPrefectures',
  SetLocation: 'SetLocation',
  SubmitFirstStep: 'SubmitFirstStep',
  SubmitStep1: 'SubmitStep1',
  SubmitSuccess: 'SubmitSuccess',
  SubmitFailure: 'SubmitFailure',
  SetPhone: 'SetPhone',
  SetPassword: 'SetPassword',
  SetAuthCode: 'SetAuthCode',
  SubmitStep2: 'SubmitStep2',
  SetAuthToken: 'SetAuthToken',
  AuthenticatePhone: 'AuthenticatePhone',
  RequestResendCode: 'RequestResendCode',
  SetPhoneReset: 'SetPhoneReset',
  SetCreateToken: 'SetCreateToken',
  SubmitFinalStep: 'SubmitFinalStep',
  VisibleCheckAppTrackingModal: 'VisibleCheckAppTrackingModal',
  CheckAppTracking: 'CheckAppTracking',
  VisibleDailyPickupModal: 'VisibleDailyPickupModal',
  FetchBeforeCreateRequest: 'FetchBeforeCreateRequest',
  FetchBeforeCreateSuccess: 'FetchBeforeCreateSuccess',
  FetchBeforeCreateFailure: 'FetchBeforeCreateFailure',
  DeleteBeforeCreateRequest: 'DeleteBeforeCreateRequest',
  DeleteBeforeCreateSuccess: 'DeleteBeforeCreateSuccess',
  DeleteBeforeCreateFailure: 'DeleteBeforeCreateFailure',
  PostBeforeCreateRequest: 'PostBeforeCreateRequest',
  PostBeforeCreateSuccess: 'PostBeforeCreateSuccess',
  PostBeforeCreateFailure: 'PostBeforeCreateFailure',
  SetEmail: 'SetEmail',
} as const;

/** How the member gets the confirmation code once more. */
export type ResendType = 'sms' | 'call';
export type PlatformType = 'ios' | 'android';

export const stepForward = () => ({ type: ActionType.StepForword });
export const setAgeValidity = (validityPayload: boolean) => ({
  type: ActionType.SetAgeValidity,
  validityPayload,
});
export const setGender = (genderPayload: Gender) => ({ type: ActionType.SetGender, genderPayload });
export const setDOBYear = (dobYearPayload: string) => ({ type: ActionType.SetDobYear, dobYearPayload });
export const setDOBMonth = (dobMonthPayload: string) => ({ type: ActionType.SetDobMonth, dobMonthPayload });
export const setDOBDay = (dobDayPayload: string) => ({ type: ActionType.SetDobDay, dobDayPayload });
export const setDOBValidity = (dobValidityPayload: boolean) => ({
  type: ActionType.SetDobValid,
  dobValidityPayload,
});
export const setNickname = (nicknamePayload: string) => ({ type: ActionType.SetNickname, nicknamePayload });
export const fetchPrefectures = () => ({ type: ActionType.FetchPrefectures });
export const setPrefectures = (prefecturePayload: Prefecture[]) => ({
  type: ActionType.SetPrefectures,
  prefecturePayload,
});
export const setLocation = (locationPayload: Prefecture) => ({
  type: ActionType.SetLocation,
  locationPayload,
});

export const submitFirstStep = (gender: Gender | null) => ({ type: ActionType.SubmitFirstStep, gender });
export const submitStep1 = (isStudent: boolean) => ({ type: ActionType.SubmitStep1, isStudent });
/** The login and the password; the type's name is the service's older count of steps. */
export const submitStep3 = () => ({ type: ActionType.SubmitStep2 });
export const submitSucceeded = () => ({ type: ActionType.SubmitSuccess });
/** With what the member should read, unless an alert has told it already. */
export const submitFailed = (message?: string) => ({ type: ActionType.SubmitFailure, message });

export const setPhone = (phonePayload: string) => ({ type: ActionType.SetPhone, phonePayload });
export const setEmail = (email: string) => ({ type: ActionType.SetEmail, email });
export const setPassword = (passwordPayload: string) => ({ type: ActionType.SetPassword, passwordPayload });
export const setAuthenticationCode = (authCodePayload: string) => ({
  type: ActionType.SetAuthCode,
  authCodePayload,
});
/** The registration goes on under this token; without one it starts over, with everything typed kept. */
export const setCreateToken = (createTokenPayload: string | null) => ({
  type: ActionType.SetCreateToken,
  createTokenPayload,
});
export const setAuthToken = (authTokenPayload: string, userId?: number | null) => ({
  type: ActionType.SetAuthToken,
  authTokenPayload,
  userId,
});

export const authenticatePhone = () => ({ type: ActionType.AuthenticatePhone });
/** With `former`, the code goes to a corrected number or address: a refused one gives way to the former again. */
export const requestResendCode = (requestType: ResendType, callback?: () => void, former?: string) => ({
  type: ActionType.RequestResendCode,
  requestType,
  callback,
  former,
});
export const submitFinalStep = () => ({ type: ActionType.SubmitFinalStep });

export const visibleCheckAppTrackingModal = (isVisible: boolean) => ({
  type: ActionType.VisibleCheckAppTrackingModal,
  isVisible,
});
export const checkableAppTracking = (isCheckable: boolean) => ({
  type: ActionType.CheckAppTracking,
  checkableAppTracking: isCheckable,
});
export const visibleDailyPickupModal = (isVisible: boolean) => ({
  type: ActionType.VisibleDailyPickupModal,
  isVisible,
});

export const fetchBeforeCreateRequest = (deviceId: string, platformType: PlatformType) => ({
  type: ActionType.FetchBeforeCreateRequest,
  deviceId,
  platformType,
});
export const fetchBeforeCreateSuccess = (content: BeforeCreateInfo) => ({
  type: ActionType.FetchBeforeCreateSuccess,
  content,
});
export const fetchBeforeCreateFailure = () => ({ type: ActionType.FetchBeforeCreateFailure });
export const deleteBeforeCreateRequest = (deviceId: string, platformType: PlatformType) => ({
  type: ActionType.DeleteBeforeCreateRequest,
  deviceId,
  platformType,
});
export const deleteBeforeCreateSuccess = () => ({ type: ActionType.DeleteBeforeCreateSuccess });
export const deleteBeforeCreateFailure = () => ({ type: ActionType.DeleteBeforeCreateFailure });
export const postBeforeCreateRequest = (
  deviceId: string,
  platformType: PlatformType,
  deviceToken: string | undefined,
  later: boolean,
) => ({ type: ActionType.PostBeforeCreateRequest, deviceId, platformType, deviceToken, later });
export const postBeforeCreateSuccess = (content: BeforeCreateInfo) => ({
  type: ActionType.PostBeforeCreateSuccess,
  content,
});
export const postBeforeCreateFailure = () => ({ type: ActionType.PostBeforeCreateFailure });

export type RegisterAction = ActionsOf<typeof import('./actions')>;

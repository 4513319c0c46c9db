/*
 * Each selector takes the whole root state and, but for two, hands back one field of the
 * `register` slice just as it is stored. Nothing is copied, so a result keeps its identity for as
 * long as the field does. The sign-up check also looks into the `login` slice, and the one for the
 * daily pickup modal fills in a default.
 */
import type { RootState } from '@/store/rootReducer';

export const yearSelector = (state: RootState) => state.register.dobYear;
export const monthSelector = (state: RootState) => state.register.dobMonth;
export const daySelector = (state: RootState) => state.register.dobDay;
export const nicknameSelector = (state: RootState) => state.register.nickname;
export const prefectureSelector = (state: RootState) => state.register.prefectures;
export const locationSelector = (state: RootState) => state.register.location;
/**
 * Read as stored, not worked out here from the year, the month and the day. `ageValidity` is a
 * field of its own.
 */
export const dobValiditySelector = (state: RootState) => state.register.isDobValid;
export const genderSelector = (state: RootState) => state.register.gender;
export const activeStepSelector = (state: RootState) => state.register.activeStep;
export const ageValiditySelector = (state: RootState) => state.register.ageValidity;
export const phoneSelector = (state: RootState) => state.register.phone;
export const emailSelector = (state: RootState) => state.register.email;
export const passwordSelector = (state: RootState) => state.register.password;
export const authenticationCodeSelector = (state: RootState) => state.register.authenticationCode;
/**
 * Not the token that `isSignedUpSelector` compares: that one is `authToken`.
 */
export const createTokenSelector = (state: RootState) => state.register.createToken;
/** The token of the account being created; the login's own is in the login feature. */
export const authTokenSelector = (state: RootState) => state.register.authToken;
/** The new member has their login, and the signed-in screens wait for their profile. */
export const isSignedUpSelector = ({ login, register }: RootState) =>
  login.token !== undefined && login.token === register.authToken;
export const requestingSelector = (state: RootState) => state.register.requesting;
export const failureMessageSelector = (state: RootState) => state.register.failureMessage;
export const failedSelector = (state: RootState) => state.register.failed;
export const checkAppTrackingSelector = (state: RootState) => state.register.shouldCheckAppTracking;
export const visibleAppTrackingModalSelector = (state: RootState) => state.register.visibleAppTrackingModal;
/**
 * Counts as visible until the slice holds an answer: undefined and null both give true, while a
 * stored false stays false.
 */
export const visibleDailyPickupModalSelector = (state: RootState) =>
  state.register.visibleDailyPickupModal ?? true;
export const beforeCreateInfoSelector = (state: RootState) => state.register.beforeCreateInfo;

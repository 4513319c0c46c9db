import type { RootState } from '@/store/rootReducer';

export const privacyPolicyRequestingSelector = (state: RootState) => state.agreements.privacyPolicyRequesting;
export const privacyPolicySucceededSelector = (state: RootState) => state.agreements.privacyPolicySucceeded;
export const termsOfServiceRequestingSelector = (state: RootState) =>
  state.agreements.termsOfServiceRequesting;
export const termsOfServiceSucceededSelector = (state: RootState) => state.agreements.termsOfServiceSucceeded;
/** A text that the service demands agreement to hasn't got it yet. Its next word on that may be a while away. */
export const isAgreementOpenSelector = ({ foregroundValidation, agreements }: RootState) =>
  (foregroundValidation.isForcePrivacyPolicy && !agreements.privacyPolicySucceeded) ||
  (foregroundValidation.isForceTermsOfService && !agreements.termsOfServiceSucceeded);
export const agreementsVisibleSelector = (state: RootState) => state.agreements.agreementsVisible;

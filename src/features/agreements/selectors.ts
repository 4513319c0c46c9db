import type { RootState } from '@/store/rootReducer';

export const privacyPolicyRequestingSelector = (state: RootState) => state.agreements.privacyPolicyRequesting;
export const privacyPolicySucceededSelector = (state: RootState) => state.agreements.privacyPolicySucceeded;
export const termsOfServiceRequestingSelector = (state: RootState) =>
  state.agreements.termsOfServiceRequesting;
export const termsOfServiceSucceededSelector = (state: RootState) => state.agreements.termsOfServiceSucceeded;
export const agreementsVisibleSelector = (state: RootState) => state.agreements.agreementsVisible;

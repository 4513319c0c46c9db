import type { RootState } from '@/store/rootReducer';

export const requestingSelector = (state: RootState) => state.changePhoneNumber.requesting;
export const succeededSelector = (state: RootState) => state.changePhoneNumber.succeeded;
export const authenticateMobilePhoneSelector = (state: RootState) => state.changePhoneNumber.mobilePhone;
export const authenticationRequestingSelector = (state: RootState) =>
  state.changePhoneNumber.authenticationRequesting;
export const authenticationSucceededSelector = (state: RootState) =>
  state.changePhoneNumber.authenticationSucceeded;

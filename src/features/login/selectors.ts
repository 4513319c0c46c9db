import type { RootState } from '@/store/rootReducer';

export const authTokenSelector = (state: RootState) => state.login.token;
export const isBannedSelector = (state: RootState) => state.login.isBanned;
export const requestingSelector = (state: RootState) => state.login.requesting;
export const userIdSelector = (state: RootState) => state.login.personalInfo?.id;
export const phoneNumberSelector = (state: RootState) => state.login.personalInfo?.mobilePhone;
/** Names the member's socket rooms. An empty key would put strangers into one room, so it counts as none. */
export const uniqueKeySelector = (state: RootState) => state.login.personalInfo?.uniqueKey || undefined;

/** Signed in is who has a login and whose own profile has arrived. */
export const isLoggedInSelector = (state: RootState) =>
  Boolean(state.login.token) && Boolean(state.mainUserProfile.myProfile);

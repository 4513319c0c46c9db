import type { RootState } from '@/store/rootReducer';

const slice = (state: RootState) => state.profileVisibilitySetting;

export const blacklistAgesSelector = (state: RootState) => slice(state).blacklistAges;
export const isFetchBlacklistAgesRequestingSelector = (state: RootState) =>
  slice(state).isFetchBlacklistAgesRequesting;
export const isFetchBlacklistAgesSucceededSelector = (state: RootState) =>
  slice(state).isFetchBlacklistAgesSucceeded;
export const isSetBlacklistAgesRequestingSelector = (state: RootState) =>
  slice(state).isSetBlacklistAgesRequesting;
export const isSetBlacklistAgesSucceededSelector = (state: RootState) =>
  slice(state).isSetBlacklistAgesSucceeded;

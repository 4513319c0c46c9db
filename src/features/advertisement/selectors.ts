import type { RootState } from '@/store/rootReducer';

export const userListAdvertisementsSelector = (state: RootState) =>
  state.advertisement.userListAdvertisements;
export const userListHeaderAdvertisementsSelector = (state: RootState) =>
  state.advertisement.userListHeaderAdvertisements;
export const messageListHeaderAdvertisementsSelector = (state: RootState) =>
  state.advertisement.messageListHeaderAdvertisements;

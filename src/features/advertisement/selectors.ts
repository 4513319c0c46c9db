/*
 * Reads the lists of advertisements, and whether some are still awaited.
 */
import type { RootState } from '@/store/rootReducer';

import type { AdvType } from './places';

export const userListAdvertisementsSelector = (state: RootState) =>
  state.advertisement.userListAdvertisements;
/**
 * Undefined until the first answer or failure; an empty list means that there are none to show.
 */
export const userListHeaderAdvertisementsSelector = (state: RootState) =>
  state.advertisement.userListHeaderAdvertisements;
export const messageListHeaderAdvertisementsSelector = (state: RootState) =>
  state.advertisement.messageListHeaderAdvertisements;
/**
 * True while at least one of the given kinds is awaited; false when no kind is given.
 */
export const areAdvertisementsComingSelector =
  (...kinds: AdvType[]) =>
  (state: RootState) =>
    kinds.some((kind) => state.advertisement.coming.includes(kind));

import type { RootState } from '@/store/rootReducer';

import type { GiftType } from './giftType';
import type { GeneralGift } from './records';

const none: readonly GeneralGift[] = [];

export const giftsSelector = (giftType: GiftType) => (state: RootState) =>
  state.giftModal.gifts[giftType] ?? none;
export const visibleGiftFormSelector = (state: RootState) => state.giftModal.visibleGiftForm;
export const requestingSelector = (state: RootState) => state.giftModal.requesting;

import type { ActionsOf } from '@/workflow/actionsOf';

import type { GiftType } from './giftType';
import type { GeneralGift } from './records';

export const ActionType = {
  FetchGeneralGiftsRequested: 'FetchGeneralGiftsRequested',
  FetchGeneralGiftsSucceeded: 'FetchGeneralGiftsSucceeded',
  FetchGeneralGiftsFailed: 'FetchGeneralGiftsFailed',
  ChangeGeneralGiftFormVisible: 'ChangeGeneralGiftFormVisible',
} as const;

export const fetchGeneralGiftsRequested = (giftType: GiftType) => ({
  type: ActionType.FetchGeneralGiftsRequested,
  giftType,
});
export const fetchGeneralGiftsSucceeded = (gifts: readonly GeneralGift[], giftType: GiftType) => ({
  type: ActionType.FetchGeneralGiftsSucceeded,
  gifts,
  giftType,
});
export const fetchGeneralGiftsFailed = () => ({ type: ActionType.FetchGeneralGiftsFailed });
/** Opens the gifts for a member; closes them when nobody is named. */
export const changeGeneralGiftFormVisible = (userId?: number) => ({
  type: ActionType.ChangeGeneralGiftFormVisible,
  userId,
});

export type GiftModalAction = ActionsOf<typeof import('./actions')>;

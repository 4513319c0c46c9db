import type { UnknownAction } from 'redux';

import { ActionType, type GiftModalAction } from './actions';
import type { GiftType } from './giftType';
import type { GeneralGift } from './records';

/** The gifts that members can send, and whether they are open to choose from. */
export interface GiftModalState {
  requesting: boolean;
  gifts: Partial<Record<GiftType, readonly GeneralGift[]>>;
  visibleGiftForm: boolean;
}

const initialState: GiftModalState = { requesting: false, gifts: {}, visibleGiftForm: false };

export function giftModalReducer(state = initialState, unknown: UnknownAction): GiftModalState {
  const action = unknown as GiftModalAction;
  switch (action.type) {
    case ActionType.FetchGeneralGiftsRequested:
      return { ...state, requesting: true };
    case ActionType.FetchGeneralGiftsSucceeded:
      return {
        ...state,
        requesting: false,
        gifts: { ...state.gifts, [action.giftType]: action.gifts },
      };
    case ActionType.FetchGeneralGiftsFailed:
      return { ...state, requesting: false };
    case ActionType.ChangeGeneralGiftFormVisible: {
      const visibleGiftForm = Boolean(action.userId);
      return visibleGiftForm === state.visibleGiftForm ? state : { ...state, visibleGiftForm };
    }
    default:
      return state;
  }
}

import type { UnknownAction } from 'redux';

import { ActionType, type UnlimitedFreeLikeAction } from './actions';

/** The time during which likes cost nothing. */
export interface UnlimitedFreeLikeState {
  status: boolean;
  /** By this phone's clock, in milliseconds. */
  endTime: number;
  remainingSec: number;
  requesting: boolean;
  /** The last question got no answer. */
  failed: boolean;
}

const initialState: UnlimitedFreeLikeState = {
  status: false,
  endTime: 0,
  remainingSec: 0,
  requesting: false,
  failed: false,
};

/** The same state for as long as the second is the same. */
function atThisMoment(state: UnlimitedFreeLikeState): UnlimitedFreeLikeState {
  const remainingSec = Math.max(0, Math.floor((state.endTime - Date.now()) / 1000));
  return remainingSec === state.remainingSec ? state : { ...state, remainingSec };
}

export function unlimitedFreeLikeReducer(
  state = initialState,
  unknown: UnknownAction,
): UnlimitedFreeLikeState {
  const action = unknown as UnlimitedFreeLikeAction;
  switch (action.type) {
    case ActionType.UnlimitedFreeLikeRequest:
      return { ...state, requesting: true, failed: false };
    case ActionType.UnlimitedFreeLikeRequestFailure:
      return { ...state, requesting: false, failed: true };
    case ActionType.UnlimitedFreeLikeRequestSuccess: {
      const { status, remainingSec } = action;
      return { ...state, status, remainingSec, endTime: Date.now() + remainingSec * 1000, requesting: false };
    }
    case ActionType.UpdateRemainingSec:
      return atThisMoment(state);
    default:
      return state;
  }
}

/** The time went on while the client was closed. */
export const restoredUnlimitedFreeLike = atThisMoment;

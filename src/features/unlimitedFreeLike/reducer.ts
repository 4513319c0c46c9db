import type { UnknownAction } from 'redux';

import { ActionType, type UnlimitedFreeLikeAction } from './actions';

export interface UnlimitedFreeLikeState {
  status: boolean;
  /** By this phone's clock, in milliseconds. */
  endTime: number;
  remainingSec: number;
}

const initialState: UnlimitedFreeLikeState = { status: false, endTime: 0, remainingSec: 0 };

export function unlimitedFreeLikeReducer(
  state = initialState,
  unknown: UnknownAction,
): UnlimitedFreeLikeState {
  const action = unknown as UnlimitedFreeLikeAction;
  if (action.type !== ActionType.UnlimitedFreeLikeRequestSuccess) return state;
  const { status, remainingSec } = action;
  return { ...state, status, remainingSec, endTime: Date.now() + remainingSec * 1000 };
}

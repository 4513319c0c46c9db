import type { UnknownAction } from 'redux';

import { ActionType, type setCheckDontShowAgain } from './actions';

/** Whether the member wants no second warning about a partner: the box stays as it was left, in every room. */
export interface YellowCardPenaltyUserModalState {
  isCheckDontShowAgain: boolean;
}

const initialState: YellowCardPenaltyUserModalState = { isCheckDontShowAgain: false };

export function yellowCardPenaltyUserModalReducer(
  state = initialState,
  unknown: UnknownAction,
): YellowCardPenaltyUserModalState {
  const action = unknown as ReturnType<typeof setCheckDontShowAgain>;
  return action.type === ActionType.SetCheckDontShowAgain
    ? { isCheckDontShowAgain: action.isCheckDontShowAgain }
    : state;
}

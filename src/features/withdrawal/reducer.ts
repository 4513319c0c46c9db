/*
 * Keeps the withdrawal list together with the progress of its latest request. A request, its
 * answer or failure, and a reset each give a new set of flags, and the selectors read them from
 * the store.
 */
import type { UnknownAction } from 'redux';

import { ActionType, type WithdrawalAction } from './actions';
import type { WithdrawalRecord } from './records';

/** Matches who have left the service, while their list is open. They come all at once. */
export interface WithdrawalState {
  requesting: boolean;
  failed: boolean;
  /**
   * Tells an empty list that was received from one that was never loaded: both have no rows, but
   * only the first has true here.
   */
  succeeded: boolean;
  withdrawalList: readonly WithdrawalRecord[];
}

const initialState: WithdrawalState = {
  requesting: false,
  failed: false,
  succeeded: false,
  withdrawalList: [],
};

export function withdrawalReducer(state = initialState, unknown: UnknownAction): WithdrawalState {
  // The cast is only for the compiler. Actions of other features come through here too and end in
  // the default case.
  const action = unknown as WithdrawalAction;
  switch (action.type) {
    case ActionType.WithdrawalListRequested:
      // The former list stays while the new one is on its way, and so does failed, which the next
      // answer settles.
      return { ...state, requesting: true, succeeded: false };
    case ActionType.WithdrawalListReceived:
      // The whole state is written anew: the new list replaces the old one and isn't appended to
      // it.
      return { requesting: false, failed: false, succeeded: true, withdrawalList: action.withdrawalList };
    case ActionType.WithdrawalListRequestFailed:
      // Keeps the list of the last success, so rows can be there while failed is true.
      return { ...state, requesting: false, failed: true, succeeded: false };
    case ActionType.ResetWithdrawalList:
      return initialState;
    default:
      // The same object, so that Redux sees no change for an action that isn't meant for this
      // state.
      return state;
  }
}

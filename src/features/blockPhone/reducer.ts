/*
 * Keeps one progress for both ways to block numbers, so a success or a failure of either ends it.
 */
import type { UnknownAction } from 'redux';

import { ActionType, type BlockPhoneAction } from './actions';

/** What becomes of phone numbers that the member blocks: one by one, or those of the contacts. */
export interface BlockPhoneState {
  /**
   * Never true together with succeeded, as each case sets both.
   */
  requesting: boolean;
  succeeded: boolean;
}

const initialState: BlockPhoneState = { requesting: false, succeeded: false };

export function blockPhoneReducer(state = initialState, unknown: UnknownAction): BlockPhoneState {
  switch ((unknown as BlockPhoneAction).type) {
    case ActionType.PostBlockPhoneRequest:
    case ActionType.PostBulkBlockPhoneRequest:
      // Clears the last success, so that the next one shows as a change from false to true.
      return { requesting: true, succeeded: false };
    case ActionType.PostBlockPhoneSuccess:
    case ActionType.PostBulkBlockPhoneSuccess:
      return { requesting: false, succeeded: true };
    case ActionType.PostBlockPhoneFailure:
    case ActionType.PostBulkBlockPhoneFailure:
      return { requesting: false, succeeded: false };
    default:
      return state;
  }
}

import type { UnknownAction } from 'redux';

import { ActionType, type BlockPhoneAction } from './actions';

/** What becomes of phone numbers that the member blocks: one by one, or those of the contacts. */
export interface BlockPhoneState {
  requesting: boolean;
  succeeded: boolean;
  bulkBlockSucceeded: boolean;
}

const initialState: BlockPhoneState = { requesting: false, succeeded: false, bulkBlockSucceeded: false };

export function blockPhoneReducer(state = initialState, unknown: UnknownAction): BlockPhoneState {
  switch ((unknown as BlockPhoneAction).type) {
    case ActionType.PostBlockPhoneRequest:
      return { ...state, requesting: true, succeeded: false };
    case ActionType.PostBlockPhoneSuccess:
      return { ...state, requesting: false, succeeded: true };
    case ActionType.PostBlockPhoneFailure:
      return { ...state, requesting: false, succeeded: false };
    case ActionType.PostBulkBlockPhoneRequest:
      return { ...state, requesting: true, bulkBlockSucceeded: false };
    case ActionType.PostBulkBlockPhoneSuccess:
      return { ...state, requesting: false, bulkBlockSucceeded: true };
    case ActionType.PostBulkBlockPhoneFailure:
      return { ...state, requesting: false, bulkBlockSucceeded: false };
    case ActionType.ResetBlockPhone:
      return initialState;
    default:
      return state;
  }
}

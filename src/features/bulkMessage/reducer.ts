import type { UnknownAction } from 'redux';

import type { Matches } from '@/features/messages/records';

import { ActionType, type BulkMessageAction } from './actions';

/** One message to many new matches: to whom it can go, and how its sending went. */
export interface BulkMessageState {
  /** Nothing until the list of this visit has arrived: an older one holds members who were written to since. */
  newMatchingList?: readonly Matches[];
  fetchNewMatchListRequesting: boolean;
  fetchNewMatchListFailed: boolean;
  sendBulkMessagesRequesting: boolean;
  sendBulkMessagesSucceeded: boolean;
}

const initialState: BulkMessageState = {
  fetchNewMatchListRequesting: false,
  fetchNewMatchListFailed: false,
  sendBulkMessagesRequesting: false,
  sendBulkMessagesSucceeded: false,
};

export function bulkMessageReducer(state = initialState, unknown: UnknownAction): BulkMessageState {
  const action = unknown as BulkMessageAction;
  switch (action.type) {
    case ActionType.FetchNewMatchingListRequested:
      return { ...state, fetchNewMatchListRequesting: true, fetchNewMatchListFailed: false };
    case ActionType.FetchNewMatchingListSucceeded:
      return {
        ...state,
        newMatchingList: action.matches,
        fetchNewMatchListRequesting: false,
        fetchNewMatchListFailed: false,
      };
    case ActionType.FetchNewMatchingListFailed:
      return {
        ...state,
        newMatchingList: undefined,
        fetchNewMatchListRequesting: false,
        fetchNewMatchListFailed: true,
      };
    case ActionType.SendBulkMessagesRequested:
      return { ...state, sendBulkMessagesRequesting: true, sendBulkMessagesSucceeded: false };
    case ActionType.SendBulkMessagesSucceeded:
      return { ...state, sendBulkMessagesRequesting: false, sendBulkMessagesSucceeded: true };
    case ActionType.SendBulkMessagesFailed:
      return { ...state, sendBulkMessagesRequesting: false };
    case ActionType.ResetSendBulkMessages:
      return { ...initialState, sendBulkMessagesRequesting: state.sendBulkMessagesRequesting };
    default:
      return state;
  }
}

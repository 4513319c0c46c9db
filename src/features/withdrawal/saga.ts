/*
 * Runs a withdrawal request from the asking action to the received or failed one.
 */
import { call, put } from 'typed-redux-saga';

import { onLatest } from '@/workflow/watch';

import { ActionType, withdrawalListReceived, withdrawalListRequestFailed } from './actions';
import { getWithdrawalList, parsedWithdrawalListResponse } from './api';

/**
 * Works from the inside out: call, parse, then put. If the call or the parsing throws, no received
 * action is sent and the error leaves this saga.
 */
export function* WithdrawalListRequestSaga() {
  yield* put(withdrawalListReceived(parsedWithdrawalListResponse(yield* call(getWithdrawalList))));
}

export function* WithdrawalSaga() {
  // The watcher turns an error of the saga above into the failed action, which carries no reason.
  yield* onLatest(ActionType.WithdrawalListRequested, WithdrawalListRequestSaga, {
    failed: withdrawalListRequestFailed,
  });
}

import type { ActionsOf } from '@/workflow/actionsOf';

import type { CashTransferRequest, LiveInfoAgora, LiveInfoTransferRequest } from './records';

export const ActionType = {
  FetchCashTransferRequested: 'FetchCashTransferRequested',
  FetchCashTransferSucceeded: 'FetchCashTransferSucceeded',
  FetchCashTransferFailed: 'FetchCashTransferFailed',
  CreateCashTransferRequested: 'CreateCashTransferRequested',
  CreateCashTransferSucceeded: 'CreateCashTransferSucceeded',
  CreateCashTransferFailed: 'CreateCashTransferFailed',
  CheckCashTransfer: 'CheckCashTransfer',
  LeaveCashExchange: 'LeaveCashExchange',
  CashTransferChecked: 'CashTransferChecked',
  CashTransferCheckFailed: 'CashTransferCheckFailed',
  FetchLiveInfoRequested: 'FetchLiveInfoRequested',
  FetchLiveInfoSucceeded: 'FetchLiveInfoSucceeded',
  FetchLiveInfoFailed: 'FetchLiveInfoFailed',
  SetCashExchangeAmount: 'SetCashExchangeAmount',
  ResetCashExchangeAmount: 'ResetCashExchangeAmount',
} as const;

export const fetchCashTransferRequested = () => ({ type: ActionType.FetchCashTransferRequested });
export const fetchCashTransferSucceeded = (transferRequests: CashTransferRequest[], totalAmount: number) => ({
  type: ActionType.FetchCashTransferSucceeded,
  transferRequests,
  totalAmount,
});
export const fetchCashTransferFailed = () => ({ type: ActionType.FetchCashTransferFailed });

export const createCashTransferRequested = (amount: number, complete?: () => void) => ({
  type: ActionType.CreateCashTransferRequested,
  amount,
  complete,
});
export const createCashTransferSucceeded = (cash: number) => ({
  type: ActionType.CreateCashTransferSucceeded,
  cash,
});
export const createCashTransferFailed = () => ({ type: ActionType.CreateCashTransferFailed });

/** Nobody knows whether a transfer was asked for: the balance and what is pending will tell the member. */
export const checkCashTransfer = () => ({ type: ActionType.CheckCashTransfer });
export const cashTransferChecked = () => ({ type: ActionType.CashTransferChecked });
export const cashTransferCheckFailed = () => ({ type: ActionType.CashTransferCheckFailed });

/** The member has closed the exchange. What she sees of her money afterwards tells her what became of a request. */
export const leaveCashExchange = () => ({ type: ActionType.LeaveCashExchange });

export const fetchLiveInfoRequested = () => ({ type: ActionType.FetchLiveInfoRequested });
export const fetchLiveInfoSucceeded = (agora: LiveInfoAgora, transferRequest: LiveInfoTransferRequest) => ({
  type: ActionType.FetchLiveInfoSucceeded,
  agora,
  transferRequest,
});
export const fetchLiveInfoFailed = () => ({ type: ActionType.FetchLiveInfoFailed });

export const setCashExchangeAmount = (amount: number) => ({ type: ActionType.SetCashExchangeAmount, amount });
export const resetCashExchangeAmount = () => ({ type: ActionType.ResetCashExchangeAmount });

export type LiveCashExchangeAction = ActionsOf<typeof import('./actions')>;

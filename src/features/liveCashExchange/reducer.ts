import type { UnknownAction } from 'redux';

import { ActionType as Profile, type fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';

import { ActionType, type LiveCashExchangeAction } from './actions';
import type { CashTransferRequest, LiveInfoAgora, LiveInfoTransferRequest } from './records';

/** A woman's earnings on their way to her bank. */
export interface LiveCashExchangeState {
  transferRequests: CashTransferRequest[];
  /** What is on its way altogether. */
  totalAmount?: number;
  liveInfoAgora?: LiveInfoAgora;
  liveInfoTransferRequest?: LiveInfoTransferRequest;
  /** The terms couldn't be fetched. */
  hasFailedLiveInfo: boolean;
  /** The amount that waits for the member's yes. */
  tempAmount?: number;
  /** A transfer is being asked for: no second one may be. */
  requesting: boolean;
  /** After a request whose answer was lost: what the member knows about it by now. */
  doubt?: 'checking' | 'checked' | 'failed';
  /** Once she has left with a doubt: what has to arrive before it ends. */
  unseen?: readonly Sight[];
}

type Sight = 'balance' | 'requests';

const initialState: LiveCashExchangeState = {
  transferRequests: [],
  hasFailedLiveInfo: false,
  requesting: false,
};

function seen(state: LiveCashExchangeState, what: Sight): LiveCashExchangeState {
  if (!state.unseen) return state;
  const unseen = state.unseen.filter((other) => other !== what);
  return unseen.length > 0 ? { ...state, unseen } : { ...state, unseen: undefined, doubt: undefined };
}

export function liveCashExchangeReducer(state = initialState, unknown: UnknownAction): LiveCashExchangeState {
  const action = unknown as LiveCashExchangeAction | ReturnType<typeof fetchMyProfileSuccess>;
  switch (action.type) {
    case ActionType.FetchCashTransferSucceeded: {
      const { transferRequests, totalAmount } = action;
      return seen({ ...state, transferRequests, totalAmount }, 'requests');
    }
    case Profile.FetchMyProfileSuccess:
      return seen(state, 'balance');
    case ActionType.LeaveCashExchange:
      return state.doubt ? { ...state, unseen: ['balance', 'requests'] } : state;
    case ActionType.CreateCashTransferRequested:
      return { ...state, requesting: true, doubt: undefined, unseen: undefined };
    case ActionType.CreateCashTransferSucceeded:
      return { ...state, requesting: false, tempAmount: undefined };
    case ActionType.CreateCashTransferFailed:
      return { ...state, requesting: false };
    case ActionType.CheckCashTransfer:
      return { ...state, requesting: false, doubt: 'checking', unseen: undefined };
    case ActionType.CashTransferChecked:
      return state.doubt ? { ...state, doubt: 'checked' } : state;
    case ActionType.CashTransferCheckFailed:
      return state.doubt ? { ...state, doubt: 'failed' } : state;
    case ActionType.FetchLiveInfoRequested:
      return { ...state, hasFailedLiveInfo: false };
    case ActionType.FetchLiveInfoSucceeded: {
      const { agora: liveInfoAgora, transferRequest: liveInfoTransferRequest } = action;
      return { ...state, liveInfoAgora, liveInfoTransferRequest };
    }
    case ActionType.FetchLiveInfoFailed:
      return { ...state, hasFailedLiveInfo: true };
    case ActionType.SetCashExchangeAmount:
      return { ...state, tempAmount: action.amount };
    case ActionType.ResetCashExchangeAmount:
      return { ...state, tempAmount: undefined };
    default:
      return state;
  }
}

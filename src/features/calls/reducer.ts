import type { UnknownAction } from 'redux';

import type { Matches } from '@/features/messages/records';
import { pagedList, unasked, type Paged, type Paging } from '@/workflow/pages';

import { ActionType, type CallsAction } from './actions';
import type { BaseInfo, CallObject, Calls, CallType, EndOfCallReason, IncomingCall } from './records';

/** Matched members who take calls, for the strip of the Talk tab. */
interface CallableUsers extends Paged, Paging {
  matches: readonly Matches[];
}

/**
 * Voice and video calls: the one that goes on, the one that comes in, and what is asked before one is placed. What
 * changes with every moment of a call stands in `course.ts`.
 */
export interface CallsState {
  /** The question before a call from a chat room, and what it is about. */
  isCallConfirmVisible: boolean;
  callType?: CallType;
  targetUserId?: number;
  /** The question before a call from the Talk tab, and whom it is about. */
  isCallConfirmVisibleForList: boolean;
  targetUserMatch?: Matches;
  baseInfo?: BaseInfo;
  isCallRequesting: boolean;
  isAnswerRequesting: boolean;
  /** The last one that was announced. Once answered, it tells who the other one is. */
  incomingCall?: IncomingCall;
  /** The call that this member has placed or answered, until either side ends it. */
  calls?: Calls;
  /** When the other one joined it. */
  startOfCallAt?: number;
  /** The last payment has left too little for the next one: told once, until there is enough again. */
  coinWarning?: 'asked' | 'answered';
  /** The last call, until the service has had the last word on it. */
  rememberedCall?: CallObject;
  endOfCallReason?: EndOfCallReason;
  callableUsers: CallableUsers;
  /** Somebody was chosen in the strip, and their profile is on its way. */
  requestingUserProfile: boolean;
  isUpdateCallAllowRequesting: boolean;
}

const defaultCallableUsers: CallableUsers = { ...unasked, matches: [] };
const strip = pagedList(defaultCallableUsers, 'matches', {
  id: ({ match }) => match.room_id,
  isFlat: true,
});

const initialState: CallsState = {
  isCallConfirmVisible: false,
  isCallConfirmVisibleForList: false,
  isCallRequesting: false,
  isAnswerRequesting: false,
  callableUsers: defaultCallableUsers,
  requestingUserProfile: false,
  isUpdateCallAllowRequesting: false,
};

const unasking = { isCallConfirmVisible: false, isCallConfirmVisibleForList: false };

/** The last word on the call before is no news any more. */
const begun = (state: CallsState, calls: Calls): CallsState => ({
  ...state,
  ...unasking,
  calls,
  startOfCallAt: undefined,
  coinWarning: undefined,
  rememberedCall: calls.callObject,
  endOfCallReason: undefined,
});

/** The call with this key rings no longer; another one that came meanwhile does. */
const silenced = (state: CallsState, uniqueKey: string): CallsState => {
  const { incomingCall } = state;
  if (incomingCall?.uniqueKey !== uniqueKey) return state;
  return { ...state, incomingCall: { ...incomingCall, enabled: false } };
};

const withStrip = (state: CallsState, callableUsers: CallableUsers): CallsState => ({
  ...state,
  callableUsers,
});

export function callsReducer(state = initialState, unknown: UnknownAction): CallsState {
  const action = unknown as CallsAction;
  switch (action.type) {
    case ActionType.CallConfirm:
      // A call may have begun since the press: the question would cover it.
      if (state.calls) return state;
      return { ...state, ...unasking, ...action.payload, isCallConfirmVisible: true };
    case ActionType.CallableUserChosen:
      return { ...state, requestingUserProfile: true };
    case ActionType.CallableUserFailed:
      return { ...state, requestingUserProfile: false };
    case ActionType.CallConfirmForList:
      if (state.calls) return { ...state, requestingUserProfile: false };
      return {
        ...state,
        ...unasking,
        requestingUserProfile: false,
        isCallConfirmVisibleForList: true,
        targetUserMatch: action.payload.match,
      };
    case ActionType.CallCancel:
      return { ...state, ...unasking };

    case ActionType.BaseInfoSucceeded:
      return { ...state, baseInfo: action.payload.baseInfo };
    case ActionType.BaseInfoFailed:
      // What is held stays true. Without it there is nothing to ask the member.
      return state.baseInfo ? state : { ...state, ...unasking };

    case ActionType.CallRequest:
      return { ...state, ...unasking, isCallRequesting: true };
    case ActionType.CallSucceeded:
      // Whoever is in a call hears of no other one, nor of its end.
      return { ...begun(state, action.payload.calls), isCallRequesting: false, incomingCall: undefined };
    case ActionType.CallFailed:
      return { ...state, isCallRequesting: false };

    case ActionType.IncomingCall: {
      const { incomingCall } = action.payload;
      return incomingCall.enabled ? { ...state, incomingCall } : silenced(state, incomingCall.uniqueKey);
    }
    case ActionType.EndOfCallRequest:
      return silenced(state, action.payload.uniqueKey);
    case ActionType.AnswerRequest:
      return { ...state, isAnswerRequesting: true };
    case ActionType.AnswerSucceeded: {
      const { answer } = action.payload;
      const next = begun(state, answer);
      return { ...silenced(next, next.incomingCall?.uniqueKey ?? ''), isAnswerRequesting: false };
    }
    case ActionType.AnswerFailed: {
      const next = { ...state, isAnswerRequesting: false };
      return action.payload.isRefused ? silenced(next, action.payload.uniqueKey) : next;
    }

    case ActionType.StartOfCall:
      return { ...state, startOfCallAt: Date.now() };
    case ActionType.PaySucceeded: {
      const { uniqueKey, pay } = action.payload;
      if (state.calls?.callObject.uniqueKey !== uniqueKey) return state;
      return { ...state, coinWarning: pay.nextToEnd ? (state.coinWarning ?? 'asked') : undefined };
    }
    case ActionType.CoinWarningAnswered:
      return { ...state, coinWarning: 'answered' };
    case ActionType.EndOfCallReason:
      return { ...state, endOfCallReason: action.payload.endOfCallReason };
    case ActionType.CallsReset: {
      // Only what belongs to the call: the member may be about to place the next one.
      const next = { ...state, calls: undefined, startOfCallAt: undefined, coinWarning: undefined };
      return action.payload?.withoutEndOfCall
        ? next
        : { ...next, rememberedCall: undefined, endOfCallReason: undefined };
    }

    case ActionType.UpdateCallAllowRequest:
      return { ...state, isUpdateCallAllowRequesting: true };
    case ActionType.UpdateCallAllowSucceeded:
    case ActionType.UpdateCallAllowFailed:
      return { ...state, isUpdateCallAllowRequesting: false };

    case ActionType.FetchCallableUsersRequest:
      return withStrip(state, strip.asked(state.callableUsers));
    case ActionType.RefreshCallableUsersRequest:
      return withStrip(state, strip.askedAnew(state.callableUsers));
    case ActionType.FetchCallableUsersSucceeded:
      return withStrip(state, strip.arrived(state.callableUsers, action.page));
    case ActionType.FetchCallableUsersFailed:
      return withStrip(state, strip.failed(state.callableUsers));
    default:
      return state;
  }
}

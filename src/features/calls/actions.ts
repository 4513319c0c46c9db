import type { FetchMessagesSucceeded } from '@/features/messages/api';
import type { Matches } from '@/features/messages/records';
import type { ActionsOf } from '@/workflow/actionsOf';

import type {
  BaseInfo,
  CallAllow,
  Calls,
  CallType,
  EndOfCall,
  EndOfCallReason,
  IncomingCall,
  Pay,
} from './records';

export const ActionType = {
  CallConfirm: 'CallConfirm',
  CallableUserChosen: 'CallableUserChosen',
  CallableUserFailed: 'CallableUserFailed',
  CallConfirmForList: 'CallConfirmForList',
  CallCancel: 'CallCancel',
  CallRequest: 'CallRequest',
  CallSucceeded: 'CallSucceeded',
  CallFailed: 'CallFailed',
  AnswerRequest: 'AnswerRequest',
  AnswerSucceeded: 'AnswerSucceeded',
  AnswerFailed: 'AnswerFailed',
  BaseInfoRequest: 'BaseInfoRequest',
  BaseInfoSucceeded: 'BaseInfoSucceeded',
  BaseInfoFailed: 'BaseInfoFailed',
  IncomingCall: 'IncomingCall',
  StartOfCall: 'StartOfCall',
  EndOfCallRequest: 'EndOfCallRequest',
  EndOfCallSet: 'EndOfCallSet',
  EndOfCallReason: 'EndOfCallReason',
  PayRequest: 'PayRequest',
  PaySucceeded: 'PaySucceeded',
  PayFailed: 'PayFailed',
  CoinWarningAnswered: 'CoinWarningAnswered',
  CallsReset: 'CallsReset',
  UpdateCallAllowRequest: 'UpdateCallAllowRequest',
  UpdateCallAllowSucceeded: 'UpdateCallAllowSucceeded',
  UpdateCallAllowFailed: 'UpdateCallAllowFailed',
  FetchCallableUsersRequest: 'FetchCallableUsersRequest',
  RefreshCallableUsersRequest: 'RefreshCallableUsersRequest',
  FetchCallableUsersSucceeded: 'FetchCallableUsersSucceeded',
  FetchCallableUsersFailed: 'FetchCallableUsersFailed',
} as const;

/** From a chat room, where the member has chosen how to call. */
export const callConfirm = (callType: CallType, targetUserId: number) => ({
  type: ActionType.CallConfirm,
  payload: { callType, targetUserId },
});
/** From the Talk tab's strip: their profile, which the call shows, is fetched first. */
export const callableUserChosen = (match: Matches) => ({
  type: ActionType.CallableUserChosen,
  payload: { match },
});
export const callableUserFailed = () => ({ type: ActionType.CallableUserFailed });
/** Then the member says how to call. */
export const callConfirmForList = (match: Matches) => ({
  type: ActionType.CallConfirmForList,
  payload: { match },
});
export const callCancel = () => ({ type: ActionType.CallCancel });

export const callRequest = (callType: CallType, targetUserId: number) => ({
  type: ActionType.CallRequest,
  payload: { callType, targetUserId },
});
export const callSucceeded = (calls: Calls) => ({ type: ActionType.CallSucceeded, payload: { calls } });
export const callFailed = () => ({ type: ActionType.CallFailed });

export const answerRequest = (uniqueKey: string) => ({
  type: ActionType.AnswerRequest,
  payload: { uniqueKey },
});
export const answerSucceeded = (answer: Calls) => ({ type: ActionType.AnswerSucceeded, payload: { answer } });
/** `isRefused`: there is nothing to be answered any more. */
export const answerFailed = (uniqueKey: string, isRefused: boolean) => ({
  type: ActionType.AnswerFailed,
  payload: { uniqueKey, isRefused },
});

export const baseInfoRequest = () => ({ type: ActionType.BaseInfoRequest });
export const baseInfoSucceeded = (baseInfo: BaseInfo) => ({
  type: ActionType.BaseInfoSucceeded,
  payload: { baseInfo },
});
export const baseInfoFailed = () => ({ type: ActionType.BaseInfoFailed });

/** Somebody calls, or has given up. */
export const incomingCallSet = (incomingCall: IncomingCall) => ({
  type: ActionType.IncomingCall,
  payload: { incomingCall },
});
/** Tells the service that nobody here will be in the call: it was rejected, or ended before its channel was joined. */
export const endOfCallRequest = (uniqueKey: string) => ({
  type: ActionType.EndOfCallRequest,
  payload: { uniqueKey },
});

/** The other one has joined. */
export const startOfCall = () => ({ type: ActionType.StartOfCall });

/** Results name their call: those of an earlier one change nothing. */
export const payRequest = (uniqueKey: string) => ({ type: ActionType.PayRequest, payload: { uniqueKey } });
export const paySucceeded = (uniqueKey: string, pay: Pay) => ({
  type: ActionType.PaySucceeded,
  payload: { uniqueKey, pay },
});
/** The member knows that the coins are running out. */
export const coinWarningAnswered = () => ({ type: ActionType.CoinWarningAnswered });
/** Ends the call. */
export const payFailed = (uniqueKey: string, reason: EndOfCallReason) => ({
  type: ActionType.PayFailed,
  payload: { uniqueKey, reason },
});

/** The service's last word on a call. */
export const endOfCallSet = (endOfCall: EndOfCall) => ({
  type: ActionType.EndOfCallSet,
  payload: { endOfCall },
});
/** Why it ended here. */
export const endOfCallReason = (reason: EndOfCallReason) => ({
  type: ActionType.EndOfCallReason,
  payload: { endOfCallReason: reason },
});
/** Ends the call that goes on; `withoutEndOfCall` keeps what the service's last word on it needs. */
export const callsReset = (payload?: { withoutEndOfCall: boolean }) => ({
  type: ActionType.CallsReset,
  payload,
});

export const updateCallAllowRequest = (payload: Partial<CallAllow>) => ({
  type: ActionType.UpdateCallAllowRequest,
  payload,
});
export const updateCallAllowSucceeded = (payload: CallAllow) => ({
  type: ActionType.UpdateCallAllowSucceeded,
  payload,
});
export const updateCallAllowFailed = () => ({ type: ActionType.UpdateCallAllowFailed });

export const fetchCallableUsersRequest = () => ({ type: ActionType.FetchCallableUsersRequest });
/** From the first page on; those held stay until it is there. */
export const refreshCallableUsersRequest = () => ({ type: ActionType.RefreshCallableUsersRequest });
export const fetchCallableUsersSucceeded = (page: FetchMessagesSucceeded) => ({
  type: ActionType.FetchCallableUsersSucceeded,
  page,
});
export const fetchCallableUsersFailed = () => ({ type: ActionType.FetchCallableUsersFailed });

export type CallsAction = ActionsOf<typeof import('./actions')>;

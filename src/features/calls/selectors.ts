import { Gender } from '@/api/gender';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import type { RootState } from '@/store/rootReducer';

import { minutesAvailable } from './payments';
import type { CallType } from './records';

export const isCallConfirmVisibleSelector = (state: RootState) => state.calls.isCallConfirmVisible;
export const callTypeSelector = (state: RootState) => state.calls.callType;
export const targetUserIdSelector = (state: RootState) => state.calls.targetUserId;
export const isCallConfirmVisibleForListSelector = (state: RootState) =>
  state.calls.isCallConfirmVisibleForList;
export const targetUserMatchSelector = (state: RootState) => state.calls.targetUserMatch;
export const baseInfoSelector = (state: RootState) => state.calls.baseInfo;
export const incomingCallSelector = (state: RootState) => state.calls.incomingCall;
export const isAnswerRequestingSelector = (state: RootState) => state.calls.isAnswerRequesting;
export const callsSelector = (state: RootState) => state.calls.calls;
export const callObjectSelector = (state: RootState) => callsSelector(state)?.callObject;
export const isCallStartedSelector = (state: RootState) => state.calls.startOfCallAt !== undefined;
export const isWarningOfCoinsSelector = (state: RootState) => state.calls.coinWarning === 'asked';
/** The last call, until the service has had the last word on it. */
export const rememberedCallSelector = (state: RootState) => state.calls.rememberedCall;
export const endOfCallReasonSelector = (state: RootState) => state.calls.endOfCallReason;
export const callableUsersSelector = (state: RootState) => state.calls.callableUsers;
export const areCallableUsersComingSelector = ({ calls: { callableUsers } }: RootState) =>
  callableUsers.requesting || callableUsers.refreshing;
export const requestingUserProfile = (state: RootState) => state.calls.requestingUserProfile;
export const isUpdateCallAllowRequestingSelector = (state: RootState) =>
  state.calls.isUpdateCallAllowRequesting;

/** The member has asked for a call, and can't be told what it costs yet. */
export const isWaitingForPricesSelector = ({ calls }: RootState) =>
  (calls.isCallConfirmVisible || calls.isCallConfirmVisibleForList) && !calls.baseInfo;
/** The call is being placed. */
export const isCallRequestingSelector = (state: RootState) => state.calls.isCallRequesting;

/** The whole minutes that a man's coins pay; nothing for women, who pay nothing. */
export const minutesAvailableSelector = (callType: CallType) => (state: RootState) => {
  const { gender, coin = 0 } = myProfileSelector(state) ?? {};
  if (gender !== Gender.Man) return undefined;
  const { callerInfo } = baseInfoSelector(state) ?? {};
  return callerInfo ? minutesAvailable(coin, callerInfo, callType) : 0;
};
/** Before a call is placed. */
export const hasCoinsForSelector = (callType: CallType) => (state: RootState) =>
  (minutesAvailableSelector(callType)(state) ?? 1) > 0;
/** The call that can be answered. Nobody in a call is disturbed by another one. */
export const ringingCallSelector = (state: RootState) => {
  const incomingCall = incomingCallSelector(state);
  return incomingCall?.enabled && !callsSelector(state) ? incomingCall : undefined;
};
/** In a call, or called just now. */
export const isCallingSelector = (state: RootState) =>
  Boolean(callsSelector(state) ?? ringingCallSelector(state));

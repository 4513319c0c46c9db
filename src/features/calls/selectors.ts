import type { RootState } from '@/store/rootReducer';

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
/** The last call, until the service has had the last word on it. */
export const rememberedCallSelector = (state: RootState) => state.calls.rememberedCall;
export const endOfCallReasonSelector = (state: RootState) => state.calls.endOfCallReason;
export const callableUsersSelector = (state: RootState) => state.calls.callableUsers;
export const requestingUserProfile = (state: RootState) => state.calls.requestingUserProfile;
export const isUpdateCallAllowRequestingSelector = (state: RootState) =>
  state.calls.isUpdateCallAllowRequesting;

/** The member has asked for a call, and can't be told what it costs yet. */
export const isWaitingForPricesSelector = ({ calls }: RootState) =>
  (calls.isCallConfirmVisible || calls.isCallConfirmVisibleForList) && !calls.baseInfo;
/** The call is being placed. */
export const isCallRequestingSelector = (state: RootState) => state.calls.isCallRequesting;

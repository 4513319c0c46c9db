import type { RootState } from '@/store/rootReducer';

export const cashTransferRequestsSelector = (state: RootState) => state.liveCashExchange.transferRequests;
export const totalAmountSelector = (state: RootState) => state.liveCashExchange.totalAmount;
export const requestingSelector = (state: RootState) => state.liveCashExchange.requesting;
export const doubtSelector = (state: RootState) => state.liveCashExchange.doubt;
/** She has come back with a doubt, and what would end it hasn't all arrived. */
export const isSightAwaitedSelector = (state: RootState) => state.liveCashExchange.unseen !== undefined;
export const liveInfoTransferRequestSelector = (state: RootState) =>
  state.liveCashExchange.liveInfoTransferRequest;
export const hasFailedLiveInfoSelector = (state: RootState) => state.liveCashExchange.hasFailedLiveInfo;
export const transferRequestTempAmountSelector = (state: RootState) => state.liveCashExchange.tempAmount;

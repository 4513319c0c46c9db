import type { RootState } from '@/store/rootReducer';

export const newMatchingListSelector = (state: RootState) => state.bulkMessage.newMatchingList;
export const fetchNewMatchListRequestingSelector = (state: RootState) =>
  state.bulkMessage.fetchNewMatchListRequesting;
export const fetchNewMatchListFailedSelector = (state: RootState) =>
  state.bulkMessage.fetchNewMatchListFailed;
export const sendBulkMessagesRequestingSelector = (state: RootState) =>
  state.bulkMessage.sendBulkMessagesRequesting;
export const sendBulkMessageSucceededSelector = (state: RootState) =>
  state.bulkMessage.sendBulkMessagesSucceeded;

import { call, put } from 'typed-redux-saga';

import { isUnclear } from '@/api/envelope';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchNewMatchingListFailed,
  fetchNewMatchingListRequested,
  fetchNewMatchingListSucceeded,
  sendBulkMessagesFailed,
  sendBulkMessagesSucceeded,
  type sendBulkMessagesRequested,
} from './actions';
import { getNewMatchingList, parseNewMatchingListResponse, sendBulkMessages } from './api';

export function* FetchNewMatchingListRequestedSaga() {
  yield* put(fetchNewMatchingListSucceeded(parseNewMatchingListResponse(yield* call(getNewMatchingList))));
}

export function* SendBulkMessagesRequestedSaga({
  targetUserIds,
  message,
}: ReturnType<typeof sendBulkMessagesRequested>) {
  try {
    yield* call(sendBulkMessages, targetUserIds, message);
  } catch (error) {
    // It may have been sent all the same. Whoever got it is no longer in the list of those nobody has written to.
    if (isUnclear(error)) yield* put(fetchNewMatchingListRequested());
    throw error;
  }
  yield* put(sendBulkMessagesSucceeded());
}

export function* BulkMessageSaga() {
  yield* onLatest(ActionType.FetchNewMatchingListRequested, FetchNewMatchingListRequestedSaga, {
    failed: fetchNewMatchingListFailed,
  });
  yield* onFirst(ActionType.SendBulkMessagesRequested, SendBulkMessagesRequestedSaga, {
    failed: (error) => {
      tellFailure(error);
      return sendBulkMessagesFailed(error);
    },
  });
}

import { call, put } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { t } from '@/localization/translate';
import { onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchNewMatchingListFailed,
  fetchNewMatchingListSucceeded,
  sendBulkMessagesFailed,
  sendBulkMessagesSucceeded,
  type sendBulkMessagesRequested,
} from './actions';
import {
  getNewMatchingList,
  parseNewMatchingListResponse,
  parseSendingResponse,
  sendBulkMessages,
} from './api';

export function* FetchNewMatchingListRequestedSaga() {
  const matches = parseNewMatchingListResponse(yield* call(getNewMatchingList));
  yield* put(fetchNewMatchingListSucceeded(matches));
  return matches;
}

/** Whoever was written to has left the new matches. Until those are known again, nobody can be written to. */
function* haveLeft(userIds: readonly number[]) {
  try {
    const matches = yield* FetchNewMatchingListRequestedSaga();
    return !matches.some(({ profile }) => userIds.includes(profile.user_id)) || undefined;
  } catch (error) {
    yield* put(fetchNewMatchingListFailed(error));
    throw error;
  }
}

export function* SendBulkMessagesRequestedSaga({
  targetUserIds,
  message,
}: ReturnType<typeof sendBulkMessagesRequested>) {
  yield* makeSure<unknown>(
    function* () {
      return parseSendingResponse(yield* call(sendBulkMessages, targetUserIds, message));
    },
    () => haveLeft(targetUserIds),
    { where: t('unsure.where.Matches') },
  );
  yield* put(sendBulkMessagesSucceeded());
}

export function* BulkMessageSaga() {
  yield* onLatest(ActionType.FetchNewMatchingListRequested, FetchNewMatchingListRequestedSaga, {
    failed: fetchNewMatchingListFailed,
  });
  yield* onFirst(ActionType.SendBulkMessagesRequested, SendBulkMessagesRequestedSaga, {
    failed: told(sendBulkMessagesFailed),
  });
}

import { call, put, select } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { refreshMessageList } from '@/features/messages/actions';
import { messageFilterTypeSelector } from '@/features/messages/selectors';
import { t } from '@/localization/translate';
import { onEvery, onFirst, onLatest } from '@/workflow/watch';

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

/** Whoever was written to has gone from the new matches to the conversations, be it without an answer. */
function* refreshTalk() {
  yield* put(refreshMessageList({ filterType: yield* select(messageFilterTypeSelector) }));
}

export function* BulkMessageSaga() {
  yield* onLatest(ActionType.FetchNewMatchingListRequested, FetchNewMatchingListRequestedSaga, {
    failed: fetchNewMatchingListFailed,
  });
  yield* onFirst(ActionType.SendBulkMessagesRequested, SendBulkMessagesRequestedSaga, {
    failed: told(sendBulkMessagesFailed),
  });
  yield* onEvery([ActionType.SendBulkMessagesSucceeded, ActionType.SendBulkMessagesFailed], refreshTalk);
}

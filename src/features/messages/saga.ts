import { call, put } from 'typed-redux-saga';

import { requireRecord } from '@/api/record';
import { onLatest } from '@/workflow/watch';

import { ActionType, unreadMessageCountFailed, unreadMessageCountSucceeded } from './actions';
import { unreadMessageCount } from './api';
import { UnreadMessageCount } from './records';

export function* unreadMessageCountRequestedSaga() {
  const { data } = yield* call(unreadMessageCount);
  yield* put(
    unreadMessageCountSucceeded({ unreadMessageCountSucceeded: requireRecord(UnreadMessageCount, data) }),
  );
}

export function* messagesSaga() {
  yield* onLatest(ActionType.UnreadMessageCountRequested, unreadMessageCountRequestedSaga, {
    failed: (error) => unreadMessageCountFailed({ error }),
  });
}

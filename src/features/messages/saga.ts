import { call, put, select } from 'typed-redux-saga';

import { requireRecord } from '@/api/record';
import { credentialsSelector } from '@/features/login/selectors';
import { onLatest } from '@/workflow/watch';

import { ActionType, unreadMessageCountFailed, unreadMessageCountSucceeded } from './actions';
import { unreadMessageCount } from './api';
import { UnreadMessageCount } from './records';

export function* unreadMessageCountRequestedSaga() {
  const member = yield* select(credentialsSelector);
  if (!member) return;
  const { data } = yield* call(unreadMessageCount, member.token, member.country);
  yield* put(
    unreadMessageCountSucceeded({ unreadMessageCountSucceeded: requireRecord(UnreadMessageCount, data) }),
  );
}

export function* messagesSaga() {
  yield* onLatest(ActionType.UnreadMessageCountRequested, unreadMessageCountRequestedSaga, {
    failed: (error) => unreadMessageCountFailed({ error }),
  });
}

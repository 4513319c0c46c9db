import { call, put, select } from 'typed-redux-saga';

import { credentialsSelector } from '@/features/login/selectors';
import { onLatest } from '@/workflow/watch';

import { ActionType, unreadLikesCountReceived, unreadLikesCountRequestFailed } from './actions';
import { getUnreadLikesCount, parseUnreadLikesCountResponse } from './api';

export function* UnreadLikesCountRequestSaga() {
  const member = yield* select(credentialsSelector);
  if (!member) return;
  const count = parseUnreadLikesCountResponse(yield* call(getUnreadLikesCount, member.token, member.country));
  yield* put(count === undefined ? unreadLikesCountRequestFailed() : unreadLikesCountReceived(count));
}

export function* LikesSaga() {
  yield* onLatest(ActionType.UnreadLikesCountRequested, UnreadLikesCountRequestSaga, {
    failed: unreadLikesCountRequestFailed,
  });
}

import { call, put } from 'typed-redux-saga';

import { onLatest } from '@/workflow/watch';

import { ActionType, unreadLikesCountReceived, unreadLikesCountRequestFailed } from './actions';
import { getUnreadLikesCount, parseUnreadLikesCountResponse } from './api';

export function* UnreadLikesCountRequestSaga() {
  const reply = yield* call(getUnreadLikesCount);
  yield* put(unreadLikesCountReceived(parseUnreadLikesCountResponse(reply)));
}

export function* LikesSaga() {
  yield* onLatest(ActionType.UnreadLikesCountRequested, UnreadLikesCountRequestSaga, {
    failed: unreadLikesCountRequestFailed,
  });
}

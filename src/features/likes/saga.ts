import { call, put, select } from 'typed-redux-saga';

import { told } from '@/features/errorInterceptor/tellFailure';
import { upToDate } from '@/workflow/upToDate';
import { onEvery, onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  allReadFailed,
  allReadSucceeded,
  likesListReceived,
  likesListRequestFailed,
  skipFailed,
  skipSucceeded,
  unreadLikesCountReceived,
  unreadLikesCountRequestFailed,
  type skipRequest,
} from './actions';
import {
  getLikesList,
  getUnreadLikesCount,
  parseLikesListResponse,
  parseUnreadLikesCountResponse,
  postAllRead,
  postSkip,
  requireCreated,
} from './api';
import { pageNumberSelector } from './selectors';

export function* LikesListRequestSaga() {
  const page = yield* select(pageNumberSelector);
  const { rows, displayCount, sent } = parseLikesListResponse(yield* call(getLikesList, page));
  yield* put(likesListReceived(rows, displayCount, sent));
}

export function* UnreadLikesCountRequestSaga() {
  const changes = [ActionType.SetUnreadLikesCount, ActionType.AllReadSuccess];
  const reply = yield* upToDate(changes, getUnreadLikesCount);
  yield* put(unreadLikesCountReceived(parseUnreadLikesCountResponse(reply)));
}

export function* allReadRequestedSaga() {
  requireCreated(yield* call(postAllRead));
  yield* put(allReadSucceeded());
}

export function* skipRequestSaga({ targetUserId }: ReturnType<typeof skipRequest>) {
  requireCreated(yield* call(postSkip, targetUserId));
  yield* put(skipSucceeded());
}

export function* LikesSaga() {
  yield* onLatest([ActionType.LikesListRequested, ActionType.RefreshLikesList], LikesListRequestSaga, {
    failed: likesListRequestFailed,
  });
  yield* onLatest(ActionType.UnreadLikesCountRequested, UnreadLikesCountRequestSaga, {
    failed: unreadLikesCountRequestFailed,
  });
  yield* onEvery(ActionType.AllReadRequest, allReadRequestedSaga, { failed: allReadFailed });
  yield* onFirst(ActionType.SkipRequest, skipRequestSaga, {
    failed: told(skipFailed),
  });
}

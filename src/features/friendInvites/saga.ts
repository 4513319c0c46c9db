import { call, put } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchFriendInvitesFailed,
  fetchFriendInvitesRequested,
  fetchFriendInvitesSucceeded,
} from './actions';
import { getFriendInvites, parseFriendInvitesResponse } from './api';

export function* FetchFriendInvitesRequestedSaga() {
  const reply = yield* call(getFriendInvites);
  yield* put(fetchFriendInvitesSucceeded(parseFriendInvitesResponse(reply)));
}

export function* FriendInvitesSaga() {
  yield* onLatest(ActionType.FetchFriendInvitesRequest, FetchFriendInvitesRequestedSaga, {
    failed: (error) => fetchFriendInvitesFailed(refusalOf(error)),
  });
  yield* put(fetchFriendInvitesRequested());
}

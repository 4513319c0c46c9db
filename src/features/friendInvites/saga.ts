import { call, put, select } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { credentialsSelector } from '@/features/login/selectors';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchFriendInvitesFailed,
  fetchFriendInvitesRequested,
  fetchFriendInvitesSucceeded,
} from './actions';
import { getFriendInvites, parseFriendInvitesResponse } from './api';

export function* FetchFriendInvitesRequestedSaga() {
  const member = yield* select(credentialsSelector);
  if (!member) return;
  const invites = parseFriendInvitesResponse(yield* call(getFriendInvites, member.token, member.country));
  yield* put(invites ? fetchFriendInvitesSucceeded(invites) : fetchFriendInvitesFailed());
}

export function* FriendInvitesSaga() {
  yield* onLatest(ActionType.FetchFriendInvitesRequest, FetchFriendInvitesRequestedSaga, {
    failed: (error) => fetchFriendInvitesFailed(refusalOf(error)),
  });
  yield* put(fetchFriendInvitesRequested());
}

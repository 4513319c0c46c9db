import { call, put } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { updateProfile } from '@/features/profileDetail/actions';
import { inTurn, onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchLiveCastNotificationUserListFailed,
  fetchLiveCastNotificationUserListSucceeded,
  followLiveCastRequestFailed,
  followLiveCastRequestSucceeded,
  unfollowLiveCastRequestFailed,
  unfollowLiveCastRequestSucceeded,
  type followLiveCastRequest,
  type unfollowLiveCastRequest,
} from './actions';
import { deleteFollow, getFollowingLivecasts, parseFollowingLivecasts, postFollow } from './api';

type Change = ReturnType<typeof followLiveCastRequest | typeof unfollowLiveCastRequest>;

export function* FetchLiveCastNotificationUserListRequestSaga() {
  const list = parseFollowingLivecasts(yield* call(getFollowingLivecasts));
  yield* put(fetchLiveCastNotificationUserListSucceeded(list));
}

export function* FollowLiveCastRequestSaga(userId: number) {
  yield* call(postFollow, userId);
  yield* put(updateProfile(userId, { isFollowing: true }));
  yield* put(followLiveCastRequestSucceeded(userId));
}

export function* UnfollowLiveCastRequestSaga(userId: number) {
  yield* call(deleteFollow, userId);
  yield* put(updateProfile(userId, { isFollowing: false }));
  yield* put(unfollowLiveCastRequestSucceeded(userId));
}

export function* LiveCastsNofitySaga() {
  yield* onLatest(ActionType.FetchFollowingLivecastsRequest, FetchLiveCastNotificationUserListRequestSaga, {
    failed: (error) => fetchLiveCastNotificationUserListFailed(refusalOf(error)),
  });
  // Of two changes about the same caster, the later one has to win at the service, too.
  yield* inTurn<Change>(
    [ActionType.FollowLiveCastRequest, ActionType.UnfollowLiveCastRequest],
    function* ({ type, userId }) {
      if (type === ActionType.FollowLiveCastRequest) yield* FollowLiveCastRequestSaga(userId);
      else yield* UnfollowLiveCastRequestSaga(userId);
    },
    {
      key: ({ userId }) => userId,
      failed: (error, { type, userId }) => {
        tellFailure(error);
        return type === ActionType.FollowLiveCastRequest
          ? followLiveCastRequestFailed(userId, refusalOf(error))
          : unfollowLiveCastRequestFailed(userId, refusalOf(error));
      },
    },
  );
}

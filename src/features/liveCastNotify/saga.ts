import { call, put } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { requireNoRefusal } from '@/api/reply';
import { ActionType as Block } from '@/features/block/actions';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { updateProfile } from '@/features/profileDetail/actions';
import { provenBy } from '@/features/profileDetail/provenBy';
import { t } from '@/localization/translate';
import { upToDate } from '@/workflow/upToDate';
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
  const changes = [
    ActionType.FollowLiveCastSucceeded,
    ActionType.UnfollowLiveCastSucceeded,
    Block.OperateBlockSuccess,
  ];
  const list = parseFollowingLivecasts(yield* upToDate(changes, getFollowingLivecasts));
  yield* put(fetchLiveCastNotificationUserListSucceeded(list));
}

/** Her bell is as the service holds it, also after an answer that was lost. */
function* ring({ type, userId }: Change) {
  const isFollowing = type === ActionType.FollowLiveCastRequest;
  yield* makeSure<unknown>(
    function* () {
      requireNoRefusal(yield* call(isFollowing ? postFollow : deleteFollow, userId));
      return true;
    },
    () => provenBy(userId, (caster) => caster.isFollowing === isFollowing),
    { isOnce: true, where: t('unsure.where.Profile') },
  );
  yield* put(updateProfile(userId, { isFollowing }));
  yield* put((isFollowing ? followLiveCastRequestSucceeded : unfollowLiveCastRequestSucceeded)(userId));
}

export function* LiveCastsNofitySaga() {
  yield* onLatest(ActionType.FetchFollowingLivecastsRequest, FetchLiveCastNotificationUserListRequestSaga, {
    failed: (error) => fetchLiveCastNotificationUserListFailed(refusalOf(error)),
  });
  // Of two changes about the same caster, the later one has to win at the service, too.
  yield* inTurn<Change>([ActionType.FollowLiveCastRequest, ActionType.UnfollowLiveCastRequest], ring, {
    key: ({ userId }) => userId,
    failed: told((refusal, { type, userId }) =>
      (type === ActionType.FollowLiveCastRequest
        ? followLiveCastRequestFailed
        : unfollowLiveCastRequestFailed)(userId, refusal),
    ),
  });
}

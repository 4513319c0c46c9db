import { fetchLiveCastsRankingsSuccess } from '@/features/liveRanking/actions';
import type { RankedUser } from '@/features/liveRanking/records';
import { liveRankingSelector } from '@/features/liveRanking/selectors';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { updateProfile } from '@/features/profileDetail/actions';
import { profileSelector } from '@/features/profileDetail/selectors';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';

import {
  fetchLiveCastNotificationUserList,
  followLiveCastRequest,
  followLiveCastRequestSucceeded,
  unfollowLiveCastRequest,
} from './actions';
import { LiveCastsNofitySaga } from './saga';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const follow = 'POST /v1/livecasts/follow';
const unfollow = 'DELETE /v1/livecasts/unfollow';

function start(replies: Replies) {
  const service = testStore([LiveCastsNofitySaga], replies);
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  return { ...service, state: () => service.store.getState().liveCastNotify };
}

it('follows and lets go in the order of the presses, and tells only of the last', async () => {
  const { store, settle, state, calls } = start({ [follow]: { body: '' }, [unfollow]: { body: '' } });
  store.dispatch(updateProfile(8, { userId: 8 }));
  store.dispatch(followLiveCastRequest(8));
  await settle();
  expect(state().followLiveCastSucceeded).toBe(true);
  expect(profileSelector(8)(store.getState())?.isFollowing).toBe(true);

  store.dispatch(unfollowLiveCastRequest(8));
  await settle();
  expect(calls.map(({ route, query, body }) => [route, body ?? query])).toEqual([
    [follow, { auth_token: 'T', followed_user_id: 8 }],
    [unfollow, { auth_token: 'T', followed_user_id: '8' }],
  ]);
  expect(state()).toMatchObject({ followLiveCastSucceeded: undefined, unfollowLiveCastSucceeded: true });
  expect(profileSelector(8)(store.getState())?.isFollowing).toBe(false);
});

it('says so when nothing came of it, and takes back what the ranking showed at once', async () => {
  const { store, settle, state } = start({});
  const months = { prevMonth: [], currentMonth: [{ userId: 8 }, { userId: 9 }] as RankedUser[] };
  store.dispatch(fetchLiveCastsRankingsSuccess({ publisher: months, subscriber: months }));
  const bells = () =>
    liveRankingSelector(store.getState())?.publisher.currentMonth.map(({ isFollowing }) => isFollowing);
  store.dispatch(followLiveCastRequest(8));
  expect(bells()).toEqual([true, undefined]);
  // A list that was asked for before knows nothing of it.
  store.dispatch(fetchLiveCastsRankingsSuccess({ publisher: months, subscriber: months }));
  store.dispatch(followLiveCastRequestSucceeded(8));
  expect(bells()).toEqual([true, undefined]);
  await settle();
  expect(bells()).toEqual([false, undefined]);
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(state()).toMatchObject({ followLiveCastRequesting: false, followLiveCastSucceeded: false });
});

it('lists whom the member follows until he lets her go, and keeps the list when a later one can’t be read', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  const caster = { user_id: 8, name: 'Aoi', main_image_url: null, age: 27 };
  let body: object = { allow_all_livecast_notify: true, profiles: [caster, { name: 'Nobody' }] };
  const { store, settle, state } = start({
    'GET /v1/livecasts/following_livecasts': () => ({ body }),
    [unfollow]: { body: '' },
  });
  store.dispatch(fetchLiveCastNotificationUserList());
  await settle();
  body = { profiles: [] };
  store.dispatch(fetchLiveCastNotificationUserList());
  await settle();
  expect(state()).toMatchObject({
    fetchFollowingLivecastFailed: true,
    allowAllLivecastNotify: true,
    liveCastNotificationUsers: [{ userId: 8, name: 'Aoi' }],
  });
  store.dispatch(unfollowLiveCastRequest(8));
  await settle();
  expect(state().liveCastNotificationUsers).toEqual([]);
});

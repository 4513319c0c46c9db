import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { testStore } from '@/store/testStore';

import { fetchLiveCastsRankingsRequest } from './actions';
import { LiveCastsRankingsSaga } from './saga';
import { liveRankingSelector, myLiveRankSelector, usersLiveRankingSelector } from './selectors';

const row = (user_id: number, ranking: number) => ({
  livecast_ranking_id: user_id,
  ranking,
  user_id,
  name: 'Aoi',
  age: 27,
  prof_address: null,
  profile_image: null,
  is_private: false,
  matched: false,
  blocked: false,
});
const lists = (...current_month: unknown[]) => ({ prev_month: [row(1, 9)], current_month });

it('knows this month’s rank of everybody who has one, and keeps it when a later list fails', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  let rankings: object = {
    publisher: lists(row(8, 1), { ...row(9, 2), prof_address: undefined }),
    subscriber: lists(row(7, 4)),
  };
  const { store, settle } = testStore([LiveCastsRankingsSaga], {
    'GET /v1/livecasts/rankings': () => ({ body: { rankings } }),
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(fetchMyProfileSuccess({ userId: 7 } as MyProfile));
  expect(usersLiveRankingSelector(store.getState()).size).toBe(0);
  store.dispatch(fetchLiveCastsRankingsRequest());
  await settle();
  rankings = { publisher: lists() };
  store.dispatch(fetchLiveCastsRankingsRequest());
  await settle();
  expect([...usersLiveRankingSelector(store.getState())]).toEqual([
    [8, 1],
    [7, 4],
  ]);
  expect(myLiveRankSelector(store.getState())).toBe(4);
  expect(liveRankingSelector(store.getState())?.publisher.currentMonth[0]).toMatchObject({
    blacklistAges: [],
    isFollowing: false,
  });
  expect(store.getState().liveRanking).toMatchObject({ requesting: false, failed: true });
});

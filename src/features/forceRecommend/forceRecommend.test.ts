import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore } from '@/store/testStore';

import { fetchForceRecommendRequestAction, refreshForceRecommend, updateForceRecommendItem } from './actions';
import { ForceRecommendSaga } from './saga';

const member = (user_id: number) => ({
  profile: {
    user_id,
    name: `Member ${user_id}`,
    sex_enum: 'male',
    age: 30,
    prof_address: 'Tokyo',
    height: 170,
    prof_job: null,
    online: true,
  },
  incomming_relation: false,
  incomming_relation_at: null,
  incomming_relation_message: null,
});

it('walks through the pages, begins anew after the last one, and keeps what it has after a failure', async () => {
  let isDown = false;
  const { store, settle, calls } = testStore([ForceRecommendSaga], {
    'GET /v1/users/force_recommend': ({ query }) =>
      isDown
        ? { status: 503, body: '' }
        : {
            body: {
              result: true,
              profiles: Array.from({ length: query.page === '3' ? 5 : 10 }, (_, place) =>
                member(Number(query.page) * 100 + place),
              ),
              disp_count: 10,
              total_count: 25,
              loaded_page_index: Number(query.page),
            },
          },
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  for (const ask of [1, 2, 3, 4]) {
    store.dispatch(ask % 2 ? fetchForceRecommendRequestAction() : refreshForceRecommend());
    await settle();
  }
  expect(calls.map(({ query }) => query.page)).toEqual(['1', '2', '3', '1']);

  store.dispatch(updateForceRecommendItem([101], { outgoingLike: true }));
  isDown = true;
  store.dispatch(refreshForceRecommend());
  await settle();
  const { fetchedUsers, failedFetchUser, refreshing } = store.getState().forceRecommend;
  expect(fetchedUsers.filter(({ outgoingLike }) => outgoingLike).map(({ userId }) => userId)).toEqual([101]);
  expect([fetchedUsers.length, failedFetchUser, refreshing]).toEqual([10, true, false]);
});

import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore } from '@/store/testStore';

import { checkBoostStatusRequested } from './actions';
import { BoostSaga } from './saga';
import { impressionBoostStatusSelector } from './selectors';

const route = 'GET /v2/users/boosts/status';
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const boost = {
  start_at: '2026-05-01T10:00:00Z',
  end_at: '2026-05-01T10:30:00Z',
  relation_count: 4,
};

it.each([
  ['a running boost', [boost, { ...boost, relation_count: 9 }], 4],
  ['no boost', [], undefined],
])('knows of %s after one request, however often it is asked', async (_, boosts, likeCount) => {
  const { store, calls } = testStore([BoostSaga], {
    [route]: { body: { user_impression_boosts: boosts } },
  });
  store.dispatch(loginSucceeded('T', {} as PersonalInfo));
  store.dispatch(checkBoostStatusRequested());
  store.dispatch(checkBoostStatusRequested());
  await jest.advanceTimersByTimeAsync(200);
  expect(calls).toHaveLength(1);
  expect(impressionBoostStatusSelector(store.getState())?.likeCount).toBe(likeCount);
});

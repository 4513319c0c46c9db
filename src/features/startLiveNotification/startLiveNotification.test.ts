import { joinLiveFailed, joinLiveRequested } from '@/features/live/actions';
import { removeLiveCast } from '@/features/liveList/actions';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore } from '@/store/testStore';

import { announceLive } from './actions';
import { StartLiveNotificationSaga } from './saga';
import { startLiveInfoSelector } from './selectors';

const mockParse = jest.fn((reply: { data: object }) => reply.data);
jest.mock('@/features/profileDetail/api', () => ({
  ...jest.requireActual('@/features/profileDetail/api'),
  parseProfileResponse: (reply: { data: object }) => mockParse(reply),
}));

const caster = (userId: number) => ({ userId, name: `#${userId}`, age: 27, city: null, uniqueKey: 'key' });
const route = (userId: number) => `GET /v2/users/${userId}/profile`;

function start(profiles: Record<number, object | Promise<{ body: unknown }>>) {
  const replies = Object.entries(profiles).map(([id, body]) => [
    route(Number(id)),
    body instanceof Promise ? body : { body },
  ]);
  const service = testStore([StartLiveNotificationSaga], Object.fromEntries(replies));
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  return { ...service, shown: () => startLiveInfoSelector(service.store.getState())?.userId };
}

it('tells who has gone live, and never of somebody with a block between the two', async () => {
  const { store, settle, shown, actionTypes } = start({
    1: { isBlock: false, incomingBlock: false },
    2: { isBlock: true, incomingBlock: false },
    3: { isBlock: false, incomingBlock: true },
  });
  const told = [];
  for (const userIds of [[1, 2], [3], [4]]) {
    for (const userId of userIds) store.dispatch(announceLive(caster(userId)));
    await settle();
    told.push(shown());
  }
  expect(told).toEqual([1, 1, 1]);
  // Whatever the member has open about her stays as it is.
  expect(actionTypes().filter((type) => String(type).includes('Profile'))).toEqual([]);
});

it('leaves whoever enters another live in peace', async () => {
  const { store, settle, shown } = start({ 1: { isBlock: false, incomingBlock: false } });
  store.dispatch(joinLiveRequested('other', () => undefined));
  store.dispatch(announceLive(caster(1)));
  await settle();
  expect(shown()).toBeUndefined();
  store.dispatch(joinLiveFailed());
  store.dispatch(announceLive(caster(1)));
  await settle();
  expect(shown()).toBe(1);
});

it('is silent about a live that has ended meanwhile, and takes the news back when it ends later', async () => {
  let answer = (_: { body: unknown }) => {};
  const { store, settle, shown } = start({
    1: new Promise<{ body: unknown }>((resolve) => (answer = resolve)),
    2: { isBlock: false, incomingBlock: false },
  });
  store.dispatch(announceLive(caster(1)));
  await settle();
  store.dispatch(removeLiveCast(1));
  answer({ body: { isBlock: false, incomingBlock: false } });
  await settle();
  expect(shown()).toBeUndefined();

  store.dispatch(announceLive(caster(2)));
  await settle();
  store.dispatch(removeLiveCast(1));
  expect(shown()).toBe(2);
  store.dispatch(removeLiveCast(2));
  expect(shown()).toBeUndefined();
});

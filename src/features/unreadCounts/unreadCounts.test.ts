import { unreadLikesCountRequested } from '@/features/likes/actions';
import { LikesSaga } from '@/features/likes/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchUnreadVisitorRequested } from '@/features/mainUserProfile/actions';
import { MyPageSaga } from '@/features/mainUserProfile/saga';
import { setUnreadMessageCount, unreadMessageCountRequested } from '@/features/messages/actions';
import { messagesSaga } from '@/features/messages/saga';
import { unreadMessageCountSelector } from '@/features/messages/selectors';
import { onAppStateChange } from '@/platform/appState/appState';
import { testStore } from '@/store/testStore';

import { UnreadCountsSaga } from './saga';

jest.mock('@/platform/appState/appState', () => ({
  currentAppState: () => 'active',
  onAppStateChange: jest.fn(() => () => undefined),
}));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const likes = 'GET /v1/users/incomming/relations/unread_count';
const messages = 'GET /v1/users/unread_message_count';
const visitors = 'GET /v1/users/visitors/unread_count';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const passTime = () => jest.advanceTimersByTimeAsync(5000);

it('asks again at the next return for the counts that couldn’t be had, and for no others', async () => {
  let isDown = true;
  const unlessDown = (body: object) => () =>
    isDown ? { status: 503, body: '' } : { body: { result: true, message: '', ...body } };
  const { store, callsTo } = testStore([UnreadCountsSaga, LikesSaga, MyPageSaga, messagesSaga], {
    [likes]: { body: { result: true, message: '', unread_relations_count: 2 } },
    [messages]: unlessDown({ unread_message_count: 4 }),
    [visitors]: unlessDown({ unread_count: 3 }),
  });
  const asked = () => [likes, messages, visitors].map((route) => callsTo(route).length);
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  for (const ask of [unreadLikesCountRequested, unreadMessageCountRequested, fetchUnreadVisitorRequested])
    store.dispatch(ask());
  await passTime();
  expect(asked()).toEqual([1, 1, 1]);

  isDown = false;
  const comeBack = async () => {
    jest.mocked(onAppStateChange).mock.calls.forEach(([listener]) => listener('active'));
    await passTime();
  };
  store.dispatch(setUnreadMessageCount({ unreadMessageCount: 5 }));
  await comeBack();
  expect(asked()).toEqual([1, 1, 2]);
  expect(unreadMessageCountSelector(store.getState())).toBe(5);
  await comeBack();
  expect(asked()).toEqual([1, 1, 2]);
});

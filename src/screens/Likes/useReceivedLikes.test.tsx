import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { likesListRequested, refreshLikesList, setUnreadLikesCount } from '@/features/likes/actions';
import { LikesSaga } from '@/features/likes/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import type { LastMessage } from '@/realtime/records';
import { useWebSocket } from '@/realtime/useWebSocket';
import { testStore } from '@/store/testStore';

import { useReceivedLikes } from './useReceivedLikes';

jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));
jest.mock('@/realtime/useWebSocket', () => ({ useWebSocket: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  useIsFocused: () => mockTab.isInFront,
  useFocusEffect(effect: () => void) {
    const { isInFront } = mockTab;
    mockUseEffect(() => (isInFront ? effect() : undefined), [effect, isInFront]);
  },
}));
const mockTab = { isInFront: true };
const { useEffect: mockUseEffect } = jest.requireActual<typeof import('react')>('react');

const list = 'GET /v6/users/incomming/relations/';
const readAll = 'POST /v1/users/incomming/relations/read_all';
const arrivedAt = '2026-04-01T09:30:00';

const like = {
  profile: {
    user_id: 1,
    name: 'Aoi',
    sex_enum: 'female',
    age: 28,
    prof_address: null,
    height: null,
    prof_job: null,
    online: false,
  },
  display_date: arrivedAt,
  is_read: false,
  incomming_relation_message: null,
};

function start(isEmpty = false) {
  const profiles = isEmpty ? [] : [{ section_type: 'Today', profiles: [like] }];
  const { store, calls, settle } = testStore([LikesSaga], {
    [list]: { body: { result: true, data: { disp_count: 1, profiles } } },
    [readAll]: { status: 201, body: { result: true } },
  });
  store.dispatch(loginSucceeded('T', { id: 7, uniqueKey: 'key' } as PersonalInfo));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return {
    store,
    /** What the service was asked since the last look: a page, or to count all as read. */
    asked: () =>
      calls.splice(0).map(({ route, query }) => (route === list ? `page ${query.page}` : 'read all')),
    async opens() {
      const screen = await renderHook(useReceivedLikes, { wrapper });
      await act(settle);
      const scrollTo = (y: number) =>
        act(async () =>
          screen.result.current.onScroll({ nativeEvent: { contentOffset: { x: 0, y } } } as never),
        );
      return { ...screen, scrollTo };
    },
    async hears(news: Partial<LastMessage>) {
      const { onMessage } = jest.mocked(useWebSocket).mock.lastCall![1];
      await act(async () => onMessage({ room: 'own', timestamp: 0, ...news }));
      await act(settle);
    },
  };
}

it('reads all once they are there, and what came while the tab was closed only after fetching it', async () => {
  const { store, asked, opens } = start();
  const { unmount } = await opens();
  expect(asked()).toEqual(['page 1', 'read all']);
  await unmount();
  store.dispatch(setUnreadLikesCount(1));
  await opens();
  expect(asked()).toEqual(['page 1', 'read all']);
});

const newest = Date.parse(`${arrivedAt}Z`) / 1000;
it.each<[string, Partial<LastMessage>, boolean]>([
  ['a newer like', { timestamp: newest + 1, newRelation: 1 }, true],
  ['a like that it shows already', { timestamp: newest, newRelation: 1 }, false],
  ['a visitor', { timestamp: newest + 1, newVisitor: 1 }, false],
])('the open list and the news of %s', async (_, news, isFetched) => {
  const { asked, opens, hears } = start();
  await opens();
  asked();
  await hears(news);
  expect(asked()).toEqual(isFetched ? ['page 1', 'read all'] : []);
});

it('hears of the very first like', async () => {
  const { asked, opens, hears } = start(true);
  await opens();
  expect(asked()).toEqual(['page 1']);
  await hears({ timestamp: newest, newRelation: 1 });
  expect(asked()).toEqual(['page 1']);
});

it('waits with news until the member is back at the top', async () => {
  const { asked, opens, hears } = start();
  const { scrollTo } = await opens();
  asked();
  await scrollTo(900);
  await hears({ timestamp: newest + 1, newRelation: 1 });
  expect(asked()).toEqual([]);
  await scrollTo(0);
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(asked()).toEqual(['page 1', 'read all']);
});

it('counts nothing as read while the list lacks a like', async () => {
  const { store, asked, opens, hears } = start();
  const { rerender, scrollTo } = await opens();
  const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  const show = async (isInFront: boolean) => {
    mockTab.isInFront = isInFront;
    await rerender(undefined);
    await settle();
  };
  asked();
  await scrollTo(900);
  await hears({ timestamp: newest + 1, newRelation: 1 });
  await act(async () => void store.dispatch(likesListRequested()));
  await settle();
  expect(asked()).toEqual(['page 2']);

  // Nor while nobody hears of news, since another tab is in front.
  await scrollTo(0);
  await show(false);
  asked();
  await act(async () => void store.dispatch(refreshLikesList()));
  await settle();
  await act(async () => void store.dispatch(setUnreadLikesCount(1)));
  expect(asked()).toEqual(['page 1']);
  await show(true);
  expect(asked()).toEqual(['page 1', 'read all']);
});

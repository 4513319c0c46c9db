import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { unreadLikesCountSelector } from '@/features/likes/selectors';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { unreadMessageCountSelector } from '@/features/messages/selectors';
import type { LastMessage } from '@/realtime/records';
import { useWebSocket } from '@/realtime/useWebSocket';
import { testStore } from '@/store/testStore';
import { resetStore } from '@/workflow/resetStore';

import { useCounters } from './useCounters';

jest.mock('@/realtime/useWebSocket', () => ({ useWebSocket: jest.fn() }));

const signIn = (store: ReturnType<typeof testStore>['store']) =>
  act(async () => {
    store.dispatch(loginSucceeded('T', { id: 7, uniqueKey: 'aoi' } as PersonalInfo));
    store.dispatch(fetchMyProfileSuccess({ userId: 7 } as MyProfile));
  });

async function signedIn() {
  const test = testStore([]);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={test.store}>{children}</Provider>
  );
  await renderHook(useCounters, { wrapper });
  await signIn(test.store);
  const [room, tell] = jest.mocked(useWebSocket).mock.lastCall ?? [];
  return {
    ...test,
    room,
    tell: (counts: Partial<LastMessage>) => tell?.({ room: '', timestamp: 1, ...counts }),
  };
}

it('asks for the counts once somebody is signed in, and then listens to their own room', async () => {
  const { actionTypes, room } = await signedIn();
  expect(room).toBe('aoi');
  expect(actionTypes().slice(-3)).toEqual([
    'UnreadLikesCountRequested',
    'UnreadMessageCountRequested',
    'FetchUnreadVisitorRequested',
  ]);
});

it('takes a count again after it was read, and fetches the same news once', async () => {
  const { store, tell, actionTypes } = await signedIn();
  for (const newMessage of [1, 0, 1]) {
    tell({ newMessage, newRelation: 2, newsFlash: true });
    expect(unreadMessageCountSelector(store.getState())).toBe(newMessage);
  }
  tell({});
  expect(unreadLikesCountSelector(store.getState())).toBe(2);
  tell({ newsFlash: true });
  expect(actionTypes().filter((type) => type === 'NewsFlashRequest')).toHaveLength(2);

  // The next member has news of their own.
  await act(async () => void store.dispatch(resetStore()));
  await signIn(store);
  tell({ newsFlash: true });
  expect(actionTypes().filter((type) => type === 'NewsFlashRequest')).toHaveLength(3);
});

import { act, render } from '@testing-library/react-native';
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

import { MemberSockets } from '../MemberSockets';

jest.mock('./useCallsWebSocket', () => ({ useCallsWebSocket: () => undefined }));
jest.mock('@/platform/screenshots/screenshots', () => ({ onScreenshot: () => () => undefined }));
jest.mock('@/realtime/useWebSocket', () => ({ useWebSocket: jest.fn() }));
beforeEach(() => jest.mocked(useWebSocket).mockClear());

const signIn = (store: ReturnType<typeof testStore>['store']) =>
  act(async () => {
    store.dispatch(loginSucceeded('T', { id: 7, uniqueKey: 'aoi' } as PersonalInfo));
    store.dispatch(fetchMyProfileSuccess({ userId: 7 } as MyProfile));
  });

async function signedIn() {
  const test = testStore([]);
  await render(
    <Provider store={test.store}>
      <MemberSockets />
    </Provider>,
  );
  expect(useWebSocket).not.toHaveBeenCalled();
  await signIn(test.store);
  const listener = () => jest.mocked(useWebSocket).mock.lastCall?.[1];
  return {
    ...test,
    room: jest.mocked(useWebSocket).mock.lastCall?.[0],
    tell: (counts: Partial<LastMessage>) => listener()?.onMessage({ room: '', timestamp: 1, ...counts }),
    joined: (isAgain: boolean) => listener()?.onJoined?.(isAgain),
  };
}

it('asks for the counts once somebody is signed in and after each cut, and listens to their own room', async () => {
  const { actionTypes, room, joined } = await signedIn();
  const asked = ['UnreadLikesCountRequested', 'UnreadMessageCountRequested', 'FetchUnreadVisitorRequested'];
  expect(room).toBe('aoi');
  expect(actionTypes().slice(-3)).toEqual(asked);
  joined(false);
  expect(actionTypes().filter((type) => type === asked[0])).toHaveLength(1);
  joined(true);
  expect(actionTypes().slice(-7)).toEqual([...asked, ...asked, 'UpdateNeedRefresh']);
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

/*
 * Renders the match screen against a test store without sagas and checks its chat button, its
 * clean-up on leaving and its two-page form for a first match. `open` fills the store before it
 * renders, because the screen reads the first-match flag a single time, on mounting. The tests
 * then press a button, or dispatch through `does`, and look at the screen, the mocked navigation
 * or the state.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { sendDirectMessageRequested, sendDirectMessageSucceeded } from '@/features/directMessage/actions';
import { setIsMatched } from '@/features/firstMatch/actions';
import { likeRequested, likeSucceeded } from '@/features/like/actions';
import { navigateTo } from '@/routes/navigateTo';
import type { ScreenProps } from '@/routes/params';
import { testStore } from '@/store/testStore';

import { Match } from './Match';

jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/components/BackgroundVideo/BackgroundVideo', () => ({ BackgroundVideo: () => null }));
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ goBack: jest.fn() }) }));

const route = { params: { userId: 7, roomId: 'room', userName: 'Aoi', matchedProfileImageUrl: 'face' } };
const edges = { top: 0, right: 0, bottom: 0, left: 0 };

async function open(isFirst = false) {
  const { store } = testStore([]);
  // Has to come before rendering: set later, the flag would no longer change which form the
  // mounted screen shows.
  store.dispatch(setIsMatched(!isFirst));
  const { unmount } = await render(
    <Provider store={store}>
      <SafeAreaInsetsContext value={edges}>
        <Match {...({ route } as unknown as ScreenProps<'Match'>)} />
      </SafeAreaInsetsContext>
    </Provider>,
  );
  const does = (action: Parameters<typeof store.dispatch>[0]) => act(async () => void store.dispatch(action));
  return { store, does, unmount };
}
const send = () => screen.getByRole('button', { name: 'Send a message' });

it('leads to the chat', async () => {
  await open();
  await fireEvent.press(send());
  expect(navigateTo).toHaveBeenCalledWith(
    'Chat',
    expect.objectContaining({ roomId: 'room', userId: 7, userName: 'Aoi', profileImageUrl: 'face' }),
  );
});

it('announces a match once, however the screen is left', async () => {
  const { store, does, unmount } = await open();
  await does(likeRequested(7));
  await does(likeSucceeded('room', 7));
  await does(sendDirectMessageRequested(7));
  await does(sendDirectMessageSucceeded('room', 7));
  // The resets sit in an effect's clean-up, so it takes an unmount to run them.
  await unmount();
  expect(store.getState().like.completion).toBeUndefined();
  expect(store.getState().directMessage).toEqual({});
});

it('explains the very first match on a second page', async () => {
  const { store } = await open(true);
  expect(screen.queryByRole('button', { name: 'Send a message' })).toBeNull();
  // Already true although the first-match form is showing: the screen's effect sets the flag after
  // the form has been chosen.
  expect(store.getState().firstMatch.isMatched).toBe(true);
  await fireEvent.press(screen.getByText('Next'));
  expect(send()).toBeTruthy();
});

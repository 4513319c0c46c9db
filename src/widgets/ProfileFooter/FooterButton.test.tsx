import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { likeRequested, likeSucceeded } from '@/features/like/actions';
import { updateProfile } from '@/features/profileDetail/actions';
import type { Profile } from '@/features/profileDetail/records';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { FooterButton, type FooterButtonProps } from './FooterButton';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/platform/settings/settings', () => ({
  settings: new Proxy({}, { get: () => 'https://quorel.example/api' }),
}));

const edges = { top: 0, right: 0, bottom: 0, left: 0 };

async function show(profile: Partial<Profile>, props: Partial<FooterButtonProps> = {}) {
  const test = testStore([]);
  test.store.dispatch(updateProfile(7, { userId: 7, gender: 'female', likeRate: 1, ...profile }));
  // The like before is still in the store.
  test.store.dispatch(likeRequested(6));
  test.store.dispatch(likeSucceeded());
  await render(
    <Provider store={test.store}>
      <SafeAreaInsetsContext value={edges}>
        <FooterButton userId={7} {...props} />
      </SafeAreaInsetsContext>
    </Provider>,
  );
  return { ...test, sent: () => test.actionTypes().slice(3) };
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

it.each<[string, string, Partial<Profile>, Partial<FooterButtonProps>, string[]]>([
  ['a like', 'Like!', {}, {}, ['LikeRequest']],
  ['several likes at once', 'Like ×3', { likeRate: 3 }, {}, ['LikeRequest']],
  [
    'a free like',
    'Like!',
    { likeRate: 3 },
    { transitionSource: 'ForceRecommend', freeLikeRelationType: 'force_relation' },
    ['FreeLikeRequest'],
  ],
  [
    'the form for a like with a message, which the last like doesn’t close',
    'Like!',
    {},
    { transitionSource: 'Genre', genreId: 4 },
    ['ResetLike', 'ChangeLikeWithMessageFormVisible'],
  ],
  [
    'the form for a super like',
    'Look at me',
    { hasOutgoingLike: true },
    {},
    ['ResetLike', 'ChangeLookAtMeFormVisible'],
  ],
  ['the like that makes a match', 'Match', { hasIncomingLike: true }, {}, ['LikeRequest']],
])('one press gives %s', async (_, name, profile, props, actions) => {
  const { sent } = await show(profile, props);
  await press(name);
  expect(sent()).toEqual(actions);
});

it('takes the second press on a heart that has become the way to a paid like', async () => {
  jest.useFakeTimers();
  const { store } = await show({});
  const guard = () => screen.queryByTestId('PressGuard');
  await act(async () => jest.advanceTimersByTime(1000));
  expect(guard()).toBeNull();
  await act(async () => void store.dispatch(updateProfile(7, { hasOutgoingLike: true })));
  expect(guard()).toBeTruthy();
  await act(async () => jest.advanceTimersByTime(1000));
  expect(guard()).toBeNull();
  jest.useRealTimers();
});

it('keeps the heart of a first free like in its place once it was sent, and sends no second one', async () => {
  const { sent } = await show({ hasOutgoingLike: true }, { transitionSource: 'ForceRecommend' });
  await press('Like!');
  expect(sent()).toEqual([]);
});

it('takes points for a direct message only after a yes', async () => {
  const { sent, store } = await show({}, { genreId: 4 });
  await press('Direct message');
  // After the like before, the profile would turn to the next member under the question.
  expect(sent()).toEqual(['ResetLike', 'FetchProfileRequest']);
  const [, message, buttons = []] = jest.mocked(showAlert).mock.lastCall ?? [];
  expect(message).toContain('10 points');
  expect(buttons.map(({ text }) => text)).toEqual(['Open the chat', 'See the VIP plan', 'Close']);
  // Its price is lower for who buys the plan there: only this page has the own profile fetched as it closes.
  buttons[1]?.onPress?.();
  expect(navigateTo).toHaveBeenLastCalledWith('Billing', expect.anything());
  const open = () => act(async () => buttons.find(({ text }) => text === 'Open the chat')?.onPress?.());
  await open();
  expect(sent()[2]).toBe('SendDirectMessageRequest');
  expect(store.getState().directMessage.targetUserId).toBe(7);

  // Liked back while the question stood: there is nothing to pay for.
  await act(async () => void store.dispatch(updateProfile(7, { roomId: 'room' })));
  await open();
  expect(sent().filter((type) => type === 'SendDirectMessageRequest')).toHaveLength(1);
  expect(navigateTo).toHaveBeenCalledWith('Chat', expect.objectContaining({ userId: 7, roomId: 'room' }));
});

it('leads from a match to its chat, with the photo that its owner shows first', async () => {
  const photo = (uri: string, main: boolean) => ({ main, imageRole: 'show_public', imageUrl: { uri } });
  const images = [photo('beach', false), photo('face', true)] as Profile['images'];
  await show({ roomId: 'room', images }, { displayName: 'Aoi' });
  await press('Send a message');
  expect(navigateTo).toHaveBeenCalledWith(
    'Chat',
    expect.objectContaining({ roomId: 'room', userId: 7, userName: 'Aoi', profileImageUrl: 'face' }),
  );
});

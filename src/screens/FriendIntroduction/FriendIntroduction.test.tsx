/*
 * Tests the invitation screen with a real store, while settings, alerts, clipboard, links, sharing
 * and navigation are mocked. The helper renders the screen for a given profile and returns a
 * dispatch, through which a test brings in the invitation or a changed profile. The cases cover
 * copying and sharing, the help page chosen by gender and age, and what it takes to receive a
 * gift.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fetchFriendInvitesFailed, fetchFriendInvitesSucceeded } from '@/features/friendInvites/actions';
import type { FriendInvite } from '@/features/friendInvites/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { showAlert } from '@/platform/alert/alert';
import { copyText } from '@/platform/clipboard/clipboard';
import { openLink } from '@/platform/links/links';
import { share } from '@/platform/share/share';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { FriendIntroduction } from './FriendIntroduction';

// Jest lifts these mocks above the imports, so the screen gets these addresses when it loads. The
// expected help links below are built on INVITATION_HELP_URL.
jest.mock('@/platform/settings/settings', () => ({
  settings: {
    MAIN_API_URL: 'https://quorel.example/api',
    MAIN_API_ID_URL: '',
    QUOREL_WEB_URL: 'https://quorel.example',
    INVITATION_HELP_URL: 'https://help.example/invite',
    INSTAGRAM_URL: 'instagram://app',
  },
}));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
// Resolves by default, so copying succeeds unless a test makes it fail.
jest.mock('@/platform/clipboard/clipboard', () => ({ copyText: jest.fn(async () => undefined) }));
jest.mock('@/platform/links/links', () => ({ openLink: jest.fn(async () => undefined) }));
jest.mock('@/platform/share/share', () => ({ share: jest.fn(async () => 'shared') }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));

/**
 * Each field has a different value, so the assertions can tell which one was copied, opened or
 * shared.
 */
const invitation = {
  inviteCode: 'AOI7',
  lineShareLink: 'https://line.example/AOI7',
  twitterShareLink: 'https://x.example/AOI7',
  otherShareLink: 'Join me: AOI7',
} as FriendInvite;

async function open(profile: Partial<MyProfile>) {
  // No sagas are given, so nothing is fetched and the invitation stays away until a test
  // dispatches it.
  const { store } = testStore([]);
  // The profile is spread last, so a test can replace the empty list of images.
  store.dispatch(fetchMyProfileSuccess({ images: [], ...profile } as unknown as MyProfile));
  await render(
    <Provider store={store}>
      <FriendIntroduction />
    </Provider>,
  );
  // Wrapped in act, so the screen has taken in the change before the test goes on.
  return (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action));
}

it('passes nothing on before there is a code, and says that it was copied only when it was', async () => {
  const dispatch = await open({ gender: 'male', age: 31 });
  const press = async (name: string) => fireEvent.press(screen.getByText(name));
  const copy = 'Tap to copy your invitation code';
  await press(copy);
  await press('LINE');
  await fireEvent.press(screen.getByLabelText('Share'));
  // All three ways were pressed without an invitation, and none of them may have been called.
  expect([copyText, openLink, share].map((way) => jest.mocked(way).mock.calls.length)).toEqual([0, 0, 0]);

  await dispatch(fetchFriendInvitesFailed());
  expect(screen.getByText('Try again')).toBeTruthy();
  await dispatch(fetchFriendInvitesSucceeded(invitation));
  // Fails one time only: the first press must not claim success, and the second falls back to the
  // mock that resolves.
  jest.mocked(copyText).mockRejectedValueOnce(new Error('refused'));
  await press(copy);
  expect(screen.queryByText('Copied')).toBeNull();
  await press(copy);
  expect(copyText).toHaveBeenLastCalledWith('AOI7');
  expect(screen.getByText('Copied')).toBeTruthy();
  await press('X');
  expect(openLink).toHaveBeenLastCalledWith('https://x.example/AOI7');
  await fireEvent.press(screen.getByLabelText('Share'));
  expect(share).toHaveBeenLastCalledWith({ message: 'Join me: AOI7' });
});

const accepted = { isMain: true, imageUrl: { uri: '/1.webp', status: 'accepted' } };

// The ages 29 and 30 stand on either side of the limit: the first woman gets gifts, the second
// doesn't. The man of 22 is under it as well, which shows that age alone isn't enough.
it.each([
  ['a man of 22', { gender: 'male', age: 22 }, 'men', false],
  ['a woman of 29', { gender: 'female', age: 29 }, 'women-under-30', true],
  ['a woman of 30', { gender: 'female', age: 30 }, 'women', false],
] as const)('tells %s what an introduction brings', async (_, profile, help, getsGifts) => {
  await open(profile);
  await fireEvent.press(screen.getByText('How it works'));
  expect(navigateTo).toHaveBeenLastCalledWith('WebPage', { url: `https://help.example/invite/${help}` });
  expect(Boolean(screen.queryByLabelText('Receive a gift'))).toBe(getsGifts);
});

it('hands gifts to women whose age and photo have been looked at', async () => {
  // The age is confirmed but there is no photo yet, so the button is there and a press brings the
  // alert instead of the page.
  const dispatch = await open({ gender: 'female', age: 24, ageConfirmedAt: '2026-01-01' });
  const gift = screen.getByLabelText('Receive a gift');
  await fireEvent.press(gift);
  expect(showAlert).toHaveBeenCalledTimes(1);
  // The same profile with an accepted main photo, so the photo alone makes the difference to the
  // next press.
  await dispatch(
    fetchMyProfileSuccess({
      gender: 'female',
      age: 24,
      ageConfirmedAt: '2026-01-01',
      images: [accepted],
    } as unknown as MyProfile),
  );
  await fireEvent.press(gift);
  // Only the path is compared, so other fields of the page may change freely.
  expect(navigateTo).toHaveBeenLastCalledWith('WebPage', {
    webPage: expect.objectContaining({ path: '/gift_tickets/receipt' }),
  });
});

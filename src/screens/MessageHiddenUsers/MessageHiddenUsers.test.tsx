/*
 * Runs the hidden members screen against a test store with the real saga and scripted service
 * replies. One test walks through a single session: open a chat, try to bring a member back and be
 * refused, succeed, and finally lose the answer for the second member. The steps build on each
 * other, since each starts from the rows left by the one before. Navigation and alerts are mocks,
 * so their calls are checked and the alert's buttons are pressed by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { MessageHiddenUsersSaga } from '@/features/messageHiddenUsers/saga';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { testStore, type Replies } from '@/store/testStore';

import { MessageHiddenUsers } from './MessageHiddenUsers';

jest.mock('@/components/Toast/Toast', () => jest.requireActual('@/testing/lastingToast'));
jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/components/List/List', () => jest.requireActual('@/testing/plainList'));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  // The real hook needs a navigation context, which this render does not provide. A plain effect
  // stands in for it: it loads on mount, but coming back to the screen is not exercised.
  useFocusEffect: (effect: () => void) =>
    jest.requireActual<typeof import('react')>('react').useEffect(effect, [effect]),
}));

/**
 * A service record for one member. The yellow card is both set and read, so the chat must be
 * opened with `isYellowcard: false`.
 */
const hidden = (id: number, name: string) => ({
  profile: {
    user_id: id,
    name,
    sex_enum: 'female',
    age: 28,
    prof_address: null,
    height: null,
    prof_job: null,
    yellowcard: true,
    read_yellowcard: true,
    unique_key: `key of ${id}`,
  },
  profile_images: [
    { main: false, image_opp_profile: 'first.jpg' },
    { main: true, image_opp_profile: '' },
  ],
  room_id: `1+${id}`,
  incomming_block: false,
});

it('brings a member back once the service agrees, and opens the room without doing so', async () => {
  // Read anew by the reply function at each call, so switching it later changes the next answer
  // without a new store.
  let agrees = false;
  const list = 'GET /v1/users/outcomming/displays';
  const bring = 'POST /v1/users/outcomming/displays/delete';
  const replies: Replies = {
    [list]: { body: { profiles: [hidden(5, 'Aoi'), hidden(6, 'Mio')] } },
    [bring]: () => ({ body: { result: agrees, message: 'Not now' } }),
  };
  const { store, settle } = testStore([MessageHiddenUsersSaga], replies);
  store.dispatch(loginSucceeded('T', { id: 1 } as PersonalInfo));
  await render(
    <Provider store={store}>
      <MessageHiddenUsers />
    </Provider>,
  );
  // Lets the first load finish; before that there are no rows to press.
  await act(settle);
  await fireEvent.press(screen.getByRole('button', { name: 'Open the chat, Aoi' }));
  expect(navigateTo).toHaveBeenCalledWith(
    'Chat',
    expect.objectContaining({ uniqueKey: 'key of 5', isYellowcard: false, profileImageUrl: 'first.jpg' }),
  );

  // Presses the row's button, then confirms. The alert is a mock and shows nothing, so its buttons
  // are taken from the latest call: index 0 cancels, index 1 confirms. Pressing first is
  // essential, as a refusal also calls showAlert and would otherwise be the latest call, without
  // buttons.
  const bringBack = async (name = 'Aoi') => {
    await fireEvent.press(screen.getByRole('button', { name: `Show again, ${name}` }));
    const [, , buttons = []] = jest.mocked(showAlert).mock.lastCall ?? [];
    await act(async () => buttons[1]?.onPress?.());
    await act(settle);
  };
  await bringBack();
  // A refusal shows the service's own message and leaves the member in the list.
  expect(showAlert).toHaveBeenLastCalledWith(undefined, 'Not now');
  expect(screen.getByText('Aoi 28')).toBeTruthy();
  agrees = true;
  await bringBack();
  expect(screen.queryByText('Aoi 28')).toBeNull();
  expect(screen.getByText('Mio 28')).toBeTruthy();
  expect(screen.getByText('Shown again')).toBeTruthy();

  // The service did it, but its answer was lost.
  replies[list] = { body: { profiles: [] } };
  // From here on the request has no scripted reply, while the list already comes back empty. The
  // row is expected to disappear even so.
  delete replies[bring];
  await bringBack('Mio');
  expect(screen.queryByText('Mio 28')).toBeNull();
});

/*
 * Runs the visitor's screen on a test store with its sagas against canned replies. `open` draws it
 * and hands back helpers to press a text, redraw on the same store and read the device entries
 * that were sent. Navigation, settings, device and push are mocked, so the tests look at requests,
 * texts and calls to the mocks.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { DeviceEntrySaga } from '@/features/register/deviceEntry';
import { WelcomeSaga } from '@/features/welcome/saga';
import { device } from '@/platform/device/device';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { DummyUserList } from './DummyUserList';

/**
 * Jest lifts `jest.mock` above the imports and lets a factory use outer variables like this one if
 * their names begin with `mock`. It is read when `useNavigation` is called, by which time it is
 * set.
 */
const mockGoBack = jest.fn();
jest.mock('@react-navigation/native', () => ({
  createNavigationContainerRef: () => ({ isReady: () => false }),
  useNavigation: () => ({ goBack: mockGoBack }),
}));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://api.test', MAIN_API_ID_URL: 'https://id.api.test', ADJUST_EVENTS: '' },
}));
// iOS is the default, so the prompt shows unless a test replaces `os`.
jest.mock('@/platform/device/device', () => ({
  device: { os: 'ios', platformType: 'ios', uniqueId: async () => 'phone' },
}));
jest.mock('@/platform/push/push', () => ({ push: { requestPermission: jest.fn(async () => true) } }));

const entry = 'POST /v1/before_create';
const replies = {
  'GET /v1/example': { body: { profiles: [], disp_count: 30 } },
  [entry]: {
    body: {
      result: true,
      message: null,
      content: { device_id: 'phone', platform_type: 'ios', device_token: null, later: true },
    },
  },
};

/**
 * `first` answers the first example request, and later ones get the empty list. After a 503, a
 * retry therefore succeeds with no profiles.
 */
async function open(first: { status?: number; body: object } = replies['GET /v1/example']) {
  const examples = [first];
  const { store, callsTo, settle } = testStore([WelcomeSaga, DeviceEntrySaga], {
    ...replies,
    'GET /v1/example': () => examples.shift() ?? replies['GET /v1/example'],
  });
  const draw = () =>
    render(
      <Provider store={store}>
        <DummyUserList />
      </Provider>,
    );
  await draw();
  await act(settle);
  return {
    draw,
    press: async (text: string) => {
      // A gradient is cut out by a second text of the same words.
      await fireEvent.press(screen.getAllByText(text)[0]!);
      await act(settle);
    },
    entries: () => callsTo(entry).map(({ query }) => query),
  };
}
const invitation = 'Sign up to go on';
const prompt = 'Later';

it('asks iPhones once for notifications, and notes the answer', async () => {
  const { press, entries, draw } = await open();
  await press(prompt);
  expect(entries()).toEqual([{ device_id: 'phone', platform_type: 'ios', later: 'true' }]);
  // Same store, new component: the local flag is gone, so it is the stored device entry that keeps
  // the prompt away.
  await screen.unmount();
  await draw();
  expect(screen.queryByText(prompt)).toBeNull();
});

it('leads every tap to the invitation, and the invitation to registration', async () => {
  jest.replaceProperty(device, 'os', 'android');
  const { press, entries } = await open();
  expect(screen.queryByText(prompt)).toBeNull();
  for (const place of ['Home', 'Talk', 'Recommended', 'New Users']) {
    await press(place);
    expect(screen.getByText(invitation)).toBeOnTheScreen();
    // The invitation has to be gone before the next tap, or the text found could be the former
    // one.
    await fireEvent.press(screen.getByLabelText('Close'));
    await waitFor(() => expect(screen.queryByText(invitation)).toBeNull());
  }
  await press('Home');
  await press('Sign up');
  // `toMatchObject` also compares the array's length, so exactly one entry was sent.
  expect(entries()).toMatchObject([{ later: 'false' }]);
  // Registration opens after the invitation is hidden, hence the wait.
  await waitFor(() => expect(navigateTo).toHaveBeenCalledWith('RegistrationStack'));
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});

it('says that the members couldn’t be loaded rather than that there are none', async () => {
  jest.replaceProperty(device, 'os', 'android');
  const { press } = await open({ status: 503, body: {} });
  expect(screen.queryByText('Nobody found')).toBeNull();
  await press('Try again');
  expect(screen.getByText('Nobody found')).toBeOnTheScreen();
});

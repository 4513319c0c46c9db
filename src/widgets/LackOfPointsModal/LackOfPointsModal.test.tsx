import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { fetchAutoChargeSettingSucceeded, setVisibleLackOfPointsModal } from '@/features/billing/actions';
import type { AutoChargeSetting } from '@/features/billing/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { LackOfPoints } from './LackOfPointsModal';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/platform/settings/settings', () => ({
  settings: new Proxy({}, { get: () => 'https://quorel.example/api' }),
}));
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  NavigationContext: require('react').createContext(undefined),
  useIsFocused: () => mockIsFocused,
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const passTime = () => act(async () => jest.advanceTimersByTime(1000));

async function open(setting?: AutoChargeSetting) {
  const test = testStore([]);
  const { store } = test;
  const hasPoints = (point: number) =>
    act(async () => void store.dispatch(fetchMyProfileSuccess({ gender: Gender.Man, point } as MyProfile)));
  await hasPoints(30);
  if (setting) store.dispatch(fetchAutoChargeSettingSucceeded(setting));
  store.dispatch(setVisibleLackOfPointsModal(true));
  const modal = () => (
    <Provider store={store}>
      <LackOfPoints />
    </Provider>
  );
  const { rerender } = await render(modal());
  await passTime();
  const changes = () =>
    test.actionTypes().filter((type) => type === 'UpdateAutoChargeSettingRequested').length;
  const turn = (isInFront: boolean) => {
    mockIsFocused = isInFront;
    return rerender(modal());
  };
  return { store, hasPoints, changes, turn };
}

it('stays until there are enough points', async () => {
  const { hasPoints } = await open({ enabled: false });
  await fireEvent.press(screen.getByText('50pt'));
  expect(jest.mocked(navigateTo).mock.lastCall?.[0]).toBe('WebPage');
  await hasPoints(30);
  await passTime();
  screen.getByText('50pt');
  await hasPoints(80);
  await passTime();
  expect(screen.queryByText('50pt')).toBeNull();
});

it('shows no switch of the point pass mode before it is known whether a card is charged', async () => {
  const { store } = await open();
  expect(screen.queryByRole('switch')).toBeNull();
  await act(async () => void store.dispatch(fetchAutoChargeSettingSucceeded({ enabled: false })));
  expect(screen.getByRole('switch').props.value).toBe(false);
});

it('asks for a card before points are bought by themselves', async () => {
  const { changes } = await open({ enabled: false, registerCreditCardUrl: 'https://quorel.example/card' });
  await fireEvent(screen.getByRole('switch'), 'valueChange', true);
  expect(changes()).toBe(0);
  jest.mocked(showAlert).mock.lastCall?.[2]?.at(-1)?.onPress?.();
  expect(navigateTo).toHaveBeenLastCalledWith('WebPage', { url: 'https://quorel.example/card' });
});

it('switches off what works without a card nowhere, and tries once at each visit', async () => {
  const { store, changes, turn } = await open({ enabled: true });
  expect(changes()).toBe(1);
  // The service still has it on.
  await act(async () => void store.dispatch(fetchAutoChargeSettingSucceeded({ enabled: true })));
  expect(changes()).toBe(1);
  await turn(false);
  await turn(true);
  expect(changes()).toBe(2);
  await screen.unmount();
  expect((await open({ enabled: true, creditCardRegistration: true })).changes()).toBe(0);
});

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { changeStatusRequested, PasscodeStatus } from '@/features/numberScreen/actions';
import { passcodeStatusSelector } from '@/features/numberScreen/selectors';
import { showAlert } from '@/platform/alert/alert';
import { recogniseOwner } from '@/platform/biometrics/biometrics';
import { secrets } from '@/platform/secrets/secrets';
import { testStore } from '@/store/testStore';

import { PasscodeNumberPad } from './PasscodeNumberPad';
import { PinScreen } from './PinScreen';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/biometrics/biometrics', () => ({ recogniseOwner: jest.fn(async () => false) }));
jest.mock('@/platform/secrets/secrets', () => ({
  secrets: { get: jest.fn(async () => '1234'), set: jest.fn(async () => {}) },
}));
jest.mock('@/platform/storage/storage', () => ({ storage: { setItem: async () => {} } }));
let mockAppState = 'active';
let mockTell = (_state: string) => {};
jest.mock('@/platform/appState/appState', () => ({
  currentAppState: () => mockAppState,
  onAppStateChange: (listener: typeof mockTell) => {
    mockTell = listener;
    return () => {};
  },
}));

beforeEach(() => {
  jest.useFakeTimers();
  mockAppState = 'active';
});
afterEach(() => jest.useRealTimers());

async function show(element: React.ReactElement) {
  const { store, actionTypes } = testStore([]);
  store.dispatch(changeStatusRequested(PasscodeStatus.Locked));
  await render(<Provider store={store}>{element}</Provider>);
  return {
    status: () => passcodeStatusSelector(store.getState()),
    logouts: () => actionTypes().filter((type) => type === 'LogoutRequested').length,
    async enter(pin: string) {
      for (const digit of pin) await fireEvent.press(screen.getByRole('button', { name: digit }));
      await act(() => jest.advanceTimersByTimeAsync(300));
    },
  };
}

it('opens with the passcode, and offers to sign out from the third wrong one on', async () => {
  const { enter, logouts, status } = await show(<PinScreen />);
  for (const [pin, offers] of [
    ['1111', 0],
    ['2222', 0],
    ['3333', 1],
    ['4444', 2],
  ] as const) {
    await enter(pin);
    expect(screen.getByText('Incorrect PIN Code')).toBeTruthy();
    expect(logouts()).toBe(offers);
  }
  expect(status()).toBe('locked');
  await enter('1234');
  expect(status()).toBe('unlocked');
});

it('asks for the owner’s face once it can be seen, and not again when that question ends', async () => {
  mockAppState = 'background';
  const { status } = await show(<PinScreen />);
  expect(recogniseOwner).not.toHaveBeenCalled();
  await act(async () => mockTell('active'));
  await act(async () => ['inactive', 'active'].forEach((state) => mockTell(state)));
  expect(recogniseOwner).toHaveBeenCalledTimes(1);
  expect(status()).toBe('locked');
  jest.mocked(recogniseOwner).mockResolvedValue(true);
  await act(async () => ['background', 'active'].forEach((state) => mockTell(state)));
  expect(status()).toBe('unlocked');
});

it('keeps a new passcode only when it was entered twice', async () => {
  const { enter, status } = await show(<PasscodeNumberPad />);
  await enter('1234');
  await enter('1243');
  expect(secrets.set).not.toHaveBeenCalled();
  await enter('5678');
  expect(screen.getByText('Confirm your PIN Code')).toBeTruthy();
  await enter('5678');
  expect(jest.mocked(secrets.set).mock.calls).toEqual([['passcode', '5678']]);
  expect(status()).toBe('unlocked');
  expect(showAlert).toHaveBeenCalledWith('Setup complete', undefined, [expect.anything()]);
});

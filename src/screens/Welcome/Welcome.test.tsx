import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Gender } from '@/api/gender';
import { setGender } from '@/features/register/actions';
import { saveCountryRequested } from '@/features/welcome/actions';
import { countryData } from '@/features/welcome/countries';
import { currentLocale } from '@/localization/currentLocale';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';
import { Layout } from '@/theme/layout';

import { TestId } from './testId';
import { Welcome } from './Welcome';

jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://api.test', MAIN_API_ID_URL: 'https://id.api.test', ADJUST_EVENTS: '' },
}));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/localization/currentLocale', () => ({ currentLocale: jest.fn(() => 'en') }));
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/components/BackgroundVideo/BackgroundVideo', () => ({ BackgroundVideo: () => null }));

const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function open({ country, gender }: { country?: 'JP' | 'ID'; gender?: Gender } = {}) {
  const { store } = testStore([]);
  if (country) store.dispatch(saveCountryRequested(countryData()[country]));
  if (gender) store.dispatch(setGender(gender));
  await render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={phone}>
        <Welcome />
      </SafeAreaProvider>
    </Provider>,
  );
  return store;
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const answer = (button: number) =>
  act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[button]?.onPress?.());

it('takes Japan for a Japanese phone, and asks everybody else', async () => {
  jest.mocked(currentLocale).mockReturnValueOnce('ja');
  const store = await open();
  expect(screen.getByText('Select your country - Japan')).toBeOnTheScreen();
  expect(store.getState().welcome.status?.country_code).toBe('JP');
  await screen.unmount();

  await open();
  for (const name of ['For Male', 'For Female', 'Click here to have an account']) await press(name);
  expect(jest.mocked(showAlert).mock.calls.map(([title]) => title)).toEqual(
    Array(3).fill('Select your country'),
  );
  expect(navigateTo).not.toHaveBeenCalled();
});

it.each([
  ['JP', 'For Male', 'ExampleUserListStack'],
  ['ID', 'For Male', 'RegistrationStack'],
  ['JP', 'For Female', 'RegistrationStack'],
] as const)('in %s leads "%s" to %s, once confirmed', async (country, button, route) => {
  const store = await open({ country });
  await press(button);
  await answer(0);
  expect(store.getState().register.gender).toBeNull();
  expect(navigateTo).not.toHaveBeenCalled();
  await press(button);
  await answer(1);
  expect(store.getState().register.gender).toBe(button === 'For Male' ? 'male' : 'female');
  expect(navigateTo).toHaveBeenCalledWith(route);
});

it('never changes a sex that was confirmed before', async () => {
  const store = await open({ country: 'ID', gender: Gender.Man });
  await press('For Female');
  expect(showAlert).toHaveBeenCalledWith('', expect.stringContaining('registered as male'));
  await press('For Male');
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(navigateTo).toHaveBeenCalledWith('RegistrationStack');
  expect(store.getState().register.gender).toBe('male');

  await fireEvent.press(screen.getByTestId(TestId.SelectCountryButton));
  expect(showAlert).toHaveBeenLastCalledWith('', expect.stringContaining('can’t change your country'));
});

it('moves on by itself, and begins again after the last slide', async () => {
  await open();
  for (const slide of ['2 / 5', '3 / 5', '4 / 5', '5 / 5', '1 / 5']) {
    await act(async () => void jest.advanceTimersByTime(3499));
    expect(screen.queryByLabelText(slide)).toBeNull();
    await act(async () => void jest.advanceTimersByTime(1));
    expect(screen.getByLabelText(slide)).toBeOnTheScreen();
  }
});

it('leaves a visitor who swipes back where they want to be', async () => {
  await open();
  await act(async () => void jest.advanceTimersByTime(3500));
  await act(async () => void jest.advanceTimersByTime(3400));
  const swipeTo = (x: number) =>
    fireEvent.scroll(screen.getByText(/Safe and secure/), {
      nativeEvent: { contentOffset: { x: x * Layout.screen.width, y: 0 } },
    });
  await swipeTo(0.9);
  await act(async () => void jest.advanceTimersByTime(200));
  expect(screen.getByLabelText('2 / 5')).toBeOnTheScreen();
  await swipeTo(0.3);
  expect(screen.getByLabelText('1 / 5')).toBeOnTheScreen();
});

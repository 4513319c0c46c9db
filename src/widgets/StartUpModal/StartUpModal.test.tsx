/*
 * Runs the start-up modal against a test store, feeding it service answers through demanded and
 * its demand function, and checks which dialog is left on screen. Navigation, links, locale and
 * settings are mocked, so the cases need neither a navigator nor a device. Between them they cover
 * the order of the dialogs, the dates, the agreement button and the way to the linked page.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect as mockEffect } from 'react';
import { Provider } from 'react-redux';

import { agreePrivacyPolicySucceeded, agreeTermsOfServiceSucceeded } from '@/features/agreements/actions';
import {
  foregroundValidateFailed,
  foregroundValidateSucceeded,
} from '@/features/foregroundValidation/actions';
import type { ForegroundValidateSuccess } from '@/features/foregroundValidation/records';
import { currentLocale } from '@/localization/currentLocale';
import { openLink } from '@/platform/links/links';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { StartUpModal } from './StartUpModal';

jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/platform/links/links', () => ({ openLink: jest.fn(async () => {}) }));
jest.mock('@/localization/currentLocale', () => ({ currentLocale: jest.fn(() => 'en') }));
// The proxy answers every setting with the same address, so no key has to be listed.
jest.mock('@/platform/settings/settings', () => ({
  settings: new Proxy({}, { get: () => 'https://quorel.example/api' }),
}));
// Focus is replaced by an ordinary effect, which runs on mount and again when the callback
// changes. The mock prefix on mockEffect is needed, as Jest lifts this factory above the imports
// and refuses other outside names.
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => void) => mockEffect(effect, [effect]),
}));

type Demands = Partial<ForegroundValidateSuccess>;
const privacyPolicy = { isForcePrivacyPolicy: true, forcePrivacyPolicyDate: '2026-03-05' };
const terms = { isForceTermsOfService: true, forceTermsOfServiceDate: '2026-11-20' };
const loginBonus = { result: true, imageUrl: { uri: 'https://quorel.example/bonus.png' } };

/**
 * The first answer is in the store before the render, so the first drawing already shows its
 * dialog. Later answers go through the returned demand.
 */
async function demanded(demands: Demands) {
  const service = testStore([]);
  const demand = (next: Demands) =>
    act(async () => void service.store.dispatch(foregroundValidateSucceeded(next as never)));
  await demand(demands);
  await render(
    <Provider store={service.store}>
      <StartUpModal />
    </Provider>,
  );
  return { ...service, demand };
}

// Agreements waits on a timer before it navigates, and fake timers let a case decide when that
// wait ends.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const button = () => screen.getByRole('button', { name: 'Continue' });

it('shows only what presses most', async () => {
  // All three are asked for at once, and only the update may show.
  const { demand } = await demanded({ isForceUpdate: true, ...terms, loginBonus });
  expect(screen.queryByText('Our terms of use have changed')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Update' }));
  expect(openLink).toHaveBeenCalledTimes(1);

  // This answer names the update alone, yet the terms appear: what a later answer leaves out is
  // kept from the earlier one.
  await demand({ isForceUpdate: false });
  expect(screen.getByText('Our terms of use have changed')).toBeTruthy();
  expect(screen.getAllByRole('checkbox')).toHaveLength(1);
  await demand({ isForceTermsOfService: false });
  expect(screen.queryByRole('checkbox')).toBeNull();
  // With update and terms gone, the login bonus is the only branch left that draws anything.
  expect(screen.getByTestId('Backdrop')).toBeTruthy();
});

it('shows nothing for a bonus without a picture', async () => {
  await demanded({ loginBonus: { result: true, imageUrl: null } });
  expect(screen.toJSON()).toBeNull();
});

it.each([
  ['en', '2026/03/05', '2026/11/20'],
  ['ja', '2026年3月5日', '2026年11月20日'],
])('writes dates as on a phone in "%s"', async (locale, first, second) => {
  jest.mocked(currentLocale).mockReturnValue(locale);
  await demanded({ ...privacyPolicy, ...terms });
  // Both dates must stand in one text, the policy's before the terms', which also checks that
  // date1 and date2 aren't swapped.
  expect(screen.getByText(new RegExp(`${first}.*${second}`))).toBeTruthy();
});

it('takes an agreement once everything that is demanded has been ticked', async () => {
  const { actionTypes } = await demanded({ ...privacyPolicy, ...terms });
  const [policyBox, termsBox] = screen.getAllByRole('checkbox');
  await fireEvent.press(policyBox!);
  // One tick out of two isn't enough while both texts are demanded.
  expect(button()).toBeDisabled();
  await fireEvent.press(termsBox!);
  await fireEvent.press(button());
  expect(actionTypes().slice(-2)).toEqual(['AgreePrivacyPolicyRequest', 'AgreeTermsOfServiceRequest']);
  // Both boxes are still ticked here, so it is the running requests that disable the button.
  expect(button()).toBeDisabled();
});

it('lets a member in who has agreed, although the service’s next word on it fails to come', async () => {
  const { store } = await demanded({ ...privacyPolicy, ...terms });
  const take = (action: Parameters<typeof store.dispatch>[0]) => act(async () => void store.dispatch(action));
  await take(agreePrivacyPolicySucceeded());
  // The terms are still open after the policy has gone through, so the dialog has to stay.
  expect(button()).toBeTruthy();
  await take(agreeTermsOfServiceSucceeded());
  // A failed validation must not bring the demands back: the two successes alone keep the dialog
  // away.
  await take(foregroundValidateFailed());
  expect(screen.toJSON()).toBeNull();
});

it('makes way for the page that it leads to', async () => {
  const { store } = await demanded(terms);
  await fireEvent.press(screen.getByRole('link', { name: 'Terms of use' }));
  expect(store.getState().agreements.agreementsVisible).toBe(false);
  const webPage = expect.objectContaining({ path: '/webpages/rule' });
  // The modal is already hidden but the page isn't open yet, which fixes the order of the two
  // steps.
  expect(navigateTo).not.toHaveBeenCalled();
  // 600 ms goes past the 500 ms wait, and the async form also lets the promises behind it settle.
  await act(() => jest.advanceTimersByTimeAsync(600));
  expect(navigateTo).toHaveBeenCalledWith('WebPage', { webPage });
});

/*
 * Runs the whole screen against a test store with the real saga and scripted replies, and checks
 * both what is shown and what is sent. One test follows a member who may hide ages through refused
 * loads and a refused save; the other follows members without the needed plan to the billing page.
 * Native and navigation parts are replaced by mocks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { ProfileVisibilitySettingSaga } from '@/features/profileVisibilitySetting/saga';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { testStore, type Replies } from '@/store/testStore';

import { ProfileVisibilitySetting } from './ProfileVisibilitySetting';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/components/FullWidthImage/FullWidthImage', () => ({ FullWidthImage: 'Picture' }));
jest.mock('@/components/CompletionToast/ToastWhenDone', () => ({ ToastWhenDone: () => null }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
// The proxy answers every setting with the same text, so no setting has to be listed here.
jest.mock('@/platform/settings/settings', () => ({
  settings: new Proxy({}, { get: () => 'https://quorel.example/api' }),
}));

const path = '/v1/users/blacklist_ages';
const refusal = { body: { result: false, message: 'Not now', error_code: 5 } };

/**
 * Login and profile are dispatched before rendering, so the screen's first effect already finds
 * the profile and may load the ages. `settle` then lets that request finish.
 */
async function open(profile: Partial<MyProfile>, replies: Replies = {}) {
  const { store, settle, callsTo } = testStore([ProfileVisibilitySettingSaga], replies);
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(fetchMyProfileSuccess(profile as MyProfile));
  await render(
    <Provider store={store}>
      <ProfileVisibilitySetting />
    </Provider>,
  );
  await act(settle);
  return {
    callsTo,
    async press(name: string) {
      await fireEvent.press(screen.getByRole('button', { name }));
      await act(settle);
    },
  };
}

it('opens the ages only with those that are stored, and keeps what couldn’t be saved', async () => {
  // Used up in order: the first reply answers the load on mount, the second the first press on the
  // button, the third the second press.
  const loads = [refusal, refusal, { body: { result: true, blacklist_ages: [{ age: 40 }] } }];
  const saves = [refusal, { body: { result: true, message: '' } }];
  const { press, callsTo } = await open(
    { gender: 'female', quorelPlusMember: true },
    { [`GET ${path}`]: () => loads.shift() ?? refusal, [`POST ${path}`]: () => saves.shift()! },
  );
  // Asks for the selected state, so an age that is missing and one that isn't chosen both count as
  // false.
  const isChosen = (age: string) => screen.queryByRole('button', { name: age, selected: true }) !== null;

  await press('Make settings');
  // The ages are still unknown after two refusals, so the sheet must stay hidden although it was
  // asked for.
  expect(screen.queryByText('Save')).toBeNull();
  await press('Make settings');
  expect(isChosen('40')).toBe(true);
  await press('41');
  await press('Save');
  // The refused save brings the sheet back with 41, which the service never stored.
  expect([isChosen('40'), isChosen('41')]).toEqual([true, true]);
  await press('40');
  await press('Save');
  // The second save sends the complete list again, not just the change: 40 was toggled off, so 41
  // alone remains.
  expect(callsTo(`POST ${path}`).map(({ body }) => body)).toEqual([
    { auth_token: 'T', ages: '40,41' },
    { auth_token: 'T', ages: '41' },
  ]);
});

// These members load nothing, so no replies are needed and the sheet opens at once.
it.each([
  [{ gender: 'female', quorelPlusMember: false }, /Quorel Plus/, 'webpages/quorel_plus'],
  [{ gender: 'male', noChargingMember: true }, /paid member/, 'webpages/pay'],
  [{ gender: 'male', noChargingMember: false }, /Gold member/, '/webpages/premium_men'],
] as const)('leads %j to the plan that it takes', async (profile, message, page) => {
  const { press, callsTo } = await open(profile);
  await press('Make settings');
  await press('Save');
  expect(showAlert).toHaveBeenCalledWith(
    expect.anything(),
    expect.stringMatching(message),
    expect.anything(),
  );
  // Presses the second button of the last alert, the one that leads on; the first only closes it.
  await act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[1]?.onPress?.());
  expect(navigateTo).toHaveBeenCalledWith('Billing', {
    billingWebPage: expect.objectContaining({ path: page }),
    accessFrom: 'blacklist_ages',
  });
  expect(callsTo(`POST ${path}`)).toEqual([]);
});

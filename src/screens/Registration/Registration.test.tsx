/*
 * Runs the registration screen against a real store and its saga, with the service's answers
 * scripted and alerts and navigation mocked. A test calls open, which renders the screen and lets
 * the first, failing request finish, then calls repair to make the service answer. From there it
 * types, presses or dispatches its way through the steps and checks texts, alerts and the calls
 * that reached the service.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import {
  setAuthenticationCode,
  setAuthToken,
  setCreateToken,
  setGender,
  setLocation,
  stepForward,
} from '@/features/register/actions';
import { RegisterSaga } from '@/features/register/saga';
import { TestId } from '@/features/register/testId';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { Registration } from './Registration';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://api.quorel.example', MAIN_API_ID_URL: 'https://api.quorel.example' },
}));
// No navigator surrounds the screen here, so the focus is given as a constant; the rest of the
// module stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => ({}),
}));

const create = 'POST /v4/users/create/';
const created = { result: true, message: null, email: null, name: null, itu_code: '81' };
const tokyo = { id: 13, name: '東京都', enabled: true, sortOrder: 13, nonSelected: false };

async function open() {
  // The reply function reads this at each call, so repair changes what the next request gets
  // without a new store.
  let isReachable = false;
  const run = testStore([RegisterSaga], {
    [create]: () =>
      isReachable
        ? { body: { ...created, user_create_token: 't1' } }
        : { status: 503, body: { message: 'Too busy' } },
  });
  // The gender has to be in the store before rendering, since the screen sends it as soon as it
  // mounts.
  run.store.dispatch(setGender('female'));
  await render(
    <Provider store={run.store}>
      <Registration />
    </Provider>,
  );
  await act(run.settle);
  return { ...run, repair: () => (isReachable = true) };
}

/** A new step takes no press for a moment. */
const pressOnceReady = (testID: string, seen: () => void) =>
  waitFor(async () => {
    // The press is repeated along with the check, because a press that was dropped leaves nothing
    // to wait for.
    await fireEvent.press(screen.getByTestId(testID));
    seen();
  });

it('offers to try again when the registration can’t begin, then asks a possible pupil', async () => {
  const { callsTo, repair, settle, store } = await open();
  expect(screen.getByText('Too busy')).toBeTruthy();
  repair();
  await fireEvent.press(screen.getByText('Try again'));
  await act(settle);

  const { YearInput, MonthInput, DayInput, NicknameInput, NextButton1 } = TestId;
  const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);
  // Born on 1 January twenty years back, the visitor is 20 on any day of this year, within the 18
  // to 20 for which Step1 asks. The 年 must not spoil the date.
  await type(YearInput, `${new Date().getFullYear() - 20}年`);
  await type(MonthInput, '1');
  await type(DayInput, '32');
  expect(screen.getByText('Incorrect date of birth')).toBeTruthy();
  await type(DayInput, '1');
  expect(screen.queryByText('Incorrect date of birth')).toBeNull();
  await type(NicknameInput, 'Aoi');
  await fireEvent.press(screen.getByTestId(NextButton1));
  // No place is chosen yet, so the button is disabled and the question does not come.
  expect(showAlert).not.toHaveBeenCalled();

  await act(() => void store.dispatch(setLocation(tokyo)));
  await pressOnceReady(NextButton1, () => expect(showAlert).toHaveBeenCalled());
  // The buttons are the third argument of showAlert; the test presses one by calling its onPress.
  const [no, yes] = jest.mocked(showAlert).mock.lastCall?.[2] ?? [];
  expect([no?.text, yes?.text]).toEqual(['No', 'Yes']);
  await act(() => yes?.onPress?.());
  await act(settle);
  expect(screen.getByTestId(TestId.AgeRestrictionWrapper)).toBeTruthy();
  // One call failed with 503 and one came from the retry; the later steps add none.
  expect(callsTo(create)).toHaveLength(2);
});

it('registers whoever gave up signing in to another account', async () => {
  const { callsTo, store } = await open();
  await act(() => {
    // That account's profile never arrived.
    store.dispatch(loginSucceeded('other', { id: 1 } as PersonalInfo));
    store.dispatch(setCreateToken('t1'));
    // Three steps forward bring up the screen with the authentication button.
    for (let step = 0; step < 3; step += 1) store.dispatch(stepForward());
    store.dispatch(setAuthToken('new', 2));
    store.dispatch(setAuthenticationCode('123456'));
  });
  expect(screen.queryByText(/check your connection/)).toBeNull();
  await pressOnceReady(TestId.AuthenticationButton, () =>
    expect(callsTo('POST /v1/users/verify_sms_code/')).toHaveLength(1),
  );
});

it('takes the second tap of a double one for no press of what has just appeared', async () => {
  const { repair } = await open();
  repair();
  await fireEvent.press(screen.getByText('Try again'));
  await screen.findByTestId(TestId.NextButton1);
  // This press falls in the moment after the step appeared and must be lost.
  await fireEvent.press(screen.getByTestId(TestId.CloseButton));
  expect(navigateTo).not.toHaveBeenCalled();
  await pressOnceReady(TestId.CloseButton, () => expect(navigateTo).toHaveBeenCalledWith('Welcome'));
});

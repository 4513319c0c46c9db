/*
 * Renders the banner over a test store and drives it with the same actions that the client
 * dispatches, then looks at what is on screen, what the store still holds and where navigation
 * went. Each case goes through open, which signs in a profile of the given gender before the first
 * render. The navigation module is mocked, so a press leaves only a recorded call.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { Action } from 'redux';

import { Gender } from '@/api/gender';
import { finishDailyPickup, foregroundValidateSucceeded } from '@/features/foregroundValidation/actions';
import type { ForegroundValidateSuccess } from '@/features/foregroundValidation/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { startLiveNotification } from '@/features/startLiveNotification/actions';
import { startLiveInfoSelector } from '@/features/startLiveNotification/selectors';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { StartLiveNotification } from './StartLiveNotification';

jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));

/**
 * Two calls differ in nothing but the name, so a changed text can only come from the newer action.
 */
const newsOf = (name: string) =>
  startLiveNotification({ userId: 8, name, age: 27, city: null, uniqueKey: 'key' });

async function open(gender: Gender) {
  const { store } = testStore([]);
  store.dispatch(fetchMyProfileSuccess({ userId: 7, gender } as MyProfile));
  await render(
    <Provider store={store}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <StartLiveNotification />
      </SafeAreaInsetsContext>
    </Provider>,
  );
  return {
    // The dispatch runs inside act, so the banner has been drawn again before the next expectation
    // reads the screen.
    tell: (action: Action) => act(async () => store.dispatch(action)),
    // Asks the store and not the screen: a banner that merely hid itself would still count as
    // held.
    isHeld: () => startLiveInfoSelector(store.getState()) !== undefined,
  };
}

it('tells men alone, after the day’s pickup, and names the newest caster', async () => {
  const woman = await open(Gender.Woman);
  await woman.tell(newsOf('Aoi'));
  expect(screen.queryByRole('alert')).toBeNull();
  // The woman's tree has to go first, since screen refers to the latest render and the man's
  // banner gets a store of its own.
  await screen.unmount();

  const { tell } = await open(Gender.Man);
  // The pickup is pending before the news arrives, so Aoi is held back and appears only once
  // finishDailyPickup is dispatched, without being sent again.
  await tell(foregroundValidateSucceeded({ dailyPickup: true } as ForegroundValidateSuccess));
  await tell(newsOf('Aoi'));
  expect(screen.queryByRole('alert')).toBeNull();
  await tell(finishDailyPickup());
  expect(screen.getByText('Aoi has just gone live')).toBeTruthy();
  await tell(newsOf('Rin'));
  expect(screen.getByText('Rin has just gone live')).toBeTruthy();
});

it.each([
  ['Later', 0],
  ['See who is live', 1],
])('is forgotten after "%s"', async (answer, times) => {
  const { tell, isHeld } = await open(Gender.Man);
  await tell(newsOf('Aoi'));
  await fireEvent.press(screen.getByText(answer));
  expect(isHeld()).toBe(false);
  // Compares the whole list of calls: 0 gives an empty list for "Later", and 1 gives exactly one
  // call with LiveList as its only argument.
  expect(jest.mocked(navigateTo).mock.calls).toEqual(Array(times).fill(['LiveList']));
});

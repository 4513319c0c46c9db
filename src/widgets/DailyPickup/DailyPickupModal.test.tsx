import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { incomingCallSet } from '@/features/calls/actions';
import { finishDailyPickup, foregroundValidateSucceeded } from '@/features/foregroundValidation/actions';
import { resetLive, startLiveRequested } from '@/features/live/actions';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { windowLayers } from '@/platform/hosts/windowLayers';
import { navigateTo } from '@/routes/navigateTo';
import { unaskedNow } from '@/routes/unasked';
import { testStore } from '@/store/testStore';
import { ringing } from '@/testing/callService';

import { DailyPickupModal } from './DailyPickupModal';

const mockTabs = { areInFront: true, isFocused: () => mockTabs.areInFront };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockTabs.areInFront,
  useNavigation: () => mockTabs,
}));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));

const waits = foregroundValidateSucceeded({ dailyPickup: true } as never);

async function open() {
  const { store } = testStore([]);
  const tree = () => (
    <Provider store={store}>
      <DailyPickupModal />
    </Provider>
  );
  mockTabs.areInFront = true;
  const { rerender } = await render(tree());
  return {
    tell: (...actions: Parameters<typeof store.dispatch>) => act(async () => void store.dispatch(...actions)),
    /** Another screen covers the tabs, or has gone. */
    show: async (areInFront: boolean) => {
      mockTabs.areInFront = areInFront;
      await rerender(tree());
    },
  };
}

it('opens the deck once it covers nothing: no call, no live, no other screen or sheet', async () => {
  const { tell, show } = await open();
  await tell(fetchMyProfileSuccess({ gender: Gender.Woman } as MyProfile));
  await tell(incomingCallSet(ringing('first')));
  await tell(waits);
  await show(false);
  await tell(incomingCallSet(ringing('first', false)));
  await tell(startLiveRequested('A rose', 3));
  // The room is left first, and its live is over a moment later.
  await show(true);
  expect(navigateTo).not.toHaveBeenCalled();
  let closeSheet = () => {};
  await act(async () => void (closeSheet = windowLayers.add(() => {})));
  await tell(resetLive());
  expect(navigateTo).not.toHaveBeenCalled();
  await act(async () => closeSheet());
  expect(navigateTo).toHaveBeenCalledTimes(1);
});

it('opens none that is done with, and again one that a link from outside has closed', async () => {
  const { tell, show } = await open();
  await tell(waits);
  await show(false);
  await tell(incomingCallSet(ringing('rejected')));
  await tell(incomingCallSet(ringing('rejected', false)));
  expect(navigateTo).toHaveBeenCalledTimes(1);
  await show(true);
  expect(navigateTo).toHaveBeenCalledTimes(2);
  await show(false);
  await tell(finishDailyPickup());
  await show(true);
  expect(navigateTo).toHaveBeenCalledTimes(2);
});

it.each([
  ['another screen', { covers: true }],
  ['her own live', { covers: false }],
])('waits again when its code comes only after the member has gone on to %s', async (_, { covers }) => {
  let mayStillCome: ReturnType<typeof unaskedNow>;
  jest.mocked(navigateTo).mockImplementationOnce(() => (mayStillCome = unaskedNow()));
  const { tell, show } = await open();
  await tell(fetchMyProfileSuccess({ gender: Gender.Woman } as MyProfile));
  await tell(waits);
  expect(mayStillCome?.(true)).toBe(true);
  await (covers ? show(false) : tell(startLiveRequested('A rose', 3)));
  expect(mayStillCome?.(true)).toBe(false);
  expect(navigateTo).toHaveBeenCalledTimes(1);
  await (covers ? show(true) : tell(resetLive()));
  expect(navigateTo).toHaveBeenCalledTimes(2);
});

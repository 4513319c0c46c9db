import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { incomingCallSet } from '@/features/calls/actions';
import { finishDailyPickup, foregroundValidateSucceeded } from '@/features/foregroundValidation/actions';
import { resetLive, startLiveRequested, startLiveSucceeded, terminateLive } from '@/features/live/actions';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { navigateTo } from '@/routes/navigateTo';
import { unaskedNow } from '@/routes/unasked';
import { testStore } from '@/store/testStore';
import { ringing } from '@/testing/callService';
import { liveCastOf } from '@/testing/liveCast';

import { DailyPickupModal } from './DailyPickupModal';

jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));

const waits = foregroundValidateSucceeded({ dailyPickup: true } as never);

async function open() {
  const { store } = testStore([]);
  await render(
    <Provider store={store}>
      <DailyPickupModal />
    </Provider>,
  );
  return (...actions: Parameters<typeof store.dispatch>) => act(async () => void store.dispatch(...actions));
}

it('opens the deck once, after a call that rings meanwhile, and none during the next one', async () => {
  const tell = await open();
  await tell(incomingCallSet(ringing('first')));
  await tell(waits);
  expect(navigateTo).not.toHaveBeenCalled();
  await tell(incomingCallSet(ringing('first', false)));
  expect(navigateTo).toHaveBeenCalledTimes(1);
  await tell(incomingCallSet(ringing('second')));
  await tell(incomingCallSet(ringing('second', false)));
  expect(navigateTo).toHaveBeenCalledTimes(1);
  await tell(finishDailyPickup());
  await tell(waits);
  expect(navigateTo).toHaveBeenCalledTimes(2);
});

it('waits again when its code comes only after she has gone live', async () => {
  let mayStillCome: ReturnType<typeof unaskedNow>;
  jest.mocked(navigateTo).mockImplementationOnce(() => (mayStillCome = unaskedNow()));
  const tell = await open();
  await tell(fetchMyProfileSuccess({ gender: Gender.Woman } as MyProfile));
  await tell(waits);
  await tell(startLiveRequested('A rose', 3));
  expect(mayStillCome?.(true)).toBe(false);
  expect(navigateTo).toHaveBeenCalledTimes(1);
  await tell(resetLive());
  expect(navigateTo).toHaveBeenCalledTimes(2);
});

it.each([
  ['waits until a caster has left her live', Gender.Woman, 0],
  ['opens over a live that somebody watches', Gender.Man, 1],
])('%s', async (_, gender, opened) => {
  const tell = await open();
  await tell(fetchMyProfileSuccess({ gender } as MyProfile));
  await tell(startLiveRequested('A rose', 3));
  await tell(waits);
  expect(navigateTo).toHaveBeenCalledTimes(opened);
  await tell(startLiveSucceeded(liveCastOf(1), {} as never));
  await tell(terminateLive());
  expect(navigateTo).toHaveBeenCalledTimes(opened);
  await tell(resetLive());
  expect(navigateTo).toHaveBeenCalledTimes(1);
});

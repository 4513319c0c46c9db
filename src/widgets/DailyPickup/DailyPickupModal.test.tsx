import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { incomingCallSet } from '@/features/calls/actions';
import { finishDailyPickup, foregroundValidateSucceeded } from '@/features/foregroundValidation/actions';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';
import { ringing } from '@/testing/callService';

import { DailyPickupModal } from './DailyPickupModal';

jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));

it('opens the deck once, after a call that rings meanwhile, and none during the next one', async () => {
  const { store } = testStore([]);
  const tell = (...actions: Parameters<typeof store.dispatch>) =>
    act(async () => void store.dispatch(...actions));
  await render(
    <Provider store={store}>
      <DailyPickupModal />
    </Provider>,
  );
  const waits = foregroundValidateSucceeded({ dailyPickup: true } as never);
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

/*
 * Checks the banner for a counted super boost, a normal one, one at its end and a finished one, by
 * the texts drawn and the actions recorded. The store has no sagas, so a request brings no answer
 * and the status given to `show` stays as it was.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { testStore } from '@/store/testStore';

import { BoostStatusBanner } from './BoostStatusBanner';

// The fake clock moves `Date.now` along with the timers, which the countdown needs.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const status = {
  isActive: true,
  isSuperBoost: true,
  superBoostRemainSec: 65,
  normalBoostRemainPercentage: 40,
  progress: 0.6,
  displayedFinishModal: false,
};

async function show(boostStatus: typeof status | null) {
  const test = testStore([]);
  await render(
    <Provider store={test.store}>
      <BoostStatusBanner boostStatus={boostStatus} />
    </Provider>,
  );
  return test;
}
const passTime = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

it('counts a super boost down by the clock, and asks the service what comes after it', async () => {
  const { actionTypes } = await show(status);
  screen.getByText('01:05');
  await passTime(60_000);
  screen.getByText('00:05');
  expect(actionTypes()).not.toContain('FetchMyProfileRequested');
  // A second beyond the end: the countdown has stopped its timer by then, so it has asked just
  // once.
  await passTime(6_000);
  screen.getByText('00:00');
  expect(actionTypes().filter((type) => type === 'FetchMyProfileRequested')).toHaveLength(1);
});

it('asks again when the service lets a boost run a moment longer, and not without end', async () => {
  const { actionTypes } = await show({ ...status, superBoostRemainSec: 0, normalBoostRemainPercentage: 0 });
  screen.getByText('0%');
  // Long enough for the first tick at 1000 ms and too short for the second.
  await passTime(1100);
  expect(actionTypes()).toEqual(['FetchMyProfileRequested']);
  await passTime(60_000);
  expect(actionTypes()).toHaveLength(5);
});

it('tells what share of a normal boost is left', async () => {
  await show({ ...status, isSuperBoost: false });
  screen.getByText('40%');
});

it('tells once that a boost is over, and then nothing', async () => {
  const { actionTypes } = await show({ ...status, isActive: false });
  screen.getByText('Your boost is over');
  await passTime(1000);
  expect(actionTypes().filter((type) => type === 'DisplayedFinishModalRequest')).toHaveLength(1);
  // Or the text could still come from the first banner.
  await screen.unmount();
  await show({ ...status, isActive: false, displayedFinishModal: true });
  expect(screen.queryByText('Your boost is over')).toBeNull();
});

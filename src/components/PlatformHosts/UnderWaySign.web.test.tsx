/*
 * Checks with fake time when the waiting sign comes and goes.
 */
import { act, render, screen } from '@testing-library/react';

import { underWay } from '@/platform/hosts/underWay';

import { UnderWaySign } from './UnderWaySign';

beforeEach(() => jest.useFakeTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
/** Returns how to end it. */
function begin() {
  // Beginning and ending run within `act`, so the sign has rendered the change before the test
  // goes on.
  let end = () => {};
  act(() => void (end = underWay.add()));
  return () => act(end);
}
const isShown = () => screen.queryByRole('progressbar') !== null;

// 300 ms stays below the patience of 400, and 500 passes it. The second thing begins before the
// gap of 50 ms is over, which cancels the hiding.
it('shows what takes its time, through to the end of what follows on it', () => {
  render(<UnderWaySign />);
  const endQuick = begin();
  pass(300);
  endQuick();
  pass(1000);
  expect(isShown()).toBe(false);

  const endFirst = begin();
  pass(500);
  expect(isShown()).toBe(true);
  endFirst();
  const endSecond = begin();
  pass(100);
  expect(isShown()).toBe(true);
  endSecond();
  pass(100);
  expect(isShown()).toBe(false);
});

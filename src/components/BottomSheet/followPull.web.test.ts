/*
 * Drives followPull with made-up touch events on a sheet that holds a scrollable list. The helper
 * pull plays a whole gesture, and the tests look at the calls of leave, at whether the browser may
 * scroll and at the sheet's transform. Sheet and list are shared, so the listeners are attached
 * before each test and removed after it.
 */
import { followPull } from './followPull';
import { keptOpenAfterMs } from './pull';

const leave = jest.fn();
const sheet = document.body.appendChild(document.createElement('div'));
const list = sheet.appendChild(document.createElement('div'));
list.style.overflowY = 'scroll';
// The test DOM computes no layout, so the sizes that make the list scrollable are set by hand.
Object.defineProperties(list, { scrollHeight: { value: 900 }, clientHeight: { value: 300 } });

/** Draws a finger from `from` to `to`, ten points at a time, and tells whether the browser may still scroll. */
function pull(target: Element, from: number, to: number, msAStep = 100): boolean {
  let mayScroll = true;
  const touch = (kind: string, clientY: number, timeStamp: number) => {
    const event = new Event(kind, { bubbles: true, cancelable: true });
    Object.defineProperties(event, {
      touches: { value: [{ clientX: 20, clientY }] },
      timeStamp: { value: timeStamp },
    });
    // The event is dispatched first, so later steps still arrive after one was cancelled.
    mayScroll = target.dispatchEvent(event) && mayScroll;
  };
  const steps = Math.abs(to - from) / 10;
  touch('touchstart', from, 0);
  for (let step = 1; step <= steps; step += 1) {
    touch('touchmove', from + (step * (to - from)) / steps, step * msAStep);
  }
  touch('touchend', to, steps * msAStep);
  return mayScroll;
}

let stop = () => {};
beforeEach(() => {
  jest.useFakeTimers();
  stop = followPull(sheet, leave);
});
afterEach(() => {
  stop();
  jest.useRealTimers();
});

// From 100 to 300 is 200 points, beyond the limit of 110. A way of 50 goes only when fast: 10
// points in 100 ms are 100 a second, in 5 ms 2000, above the 900 needed.
it.each([
  ['far', 100, 300, 100, 1],
  ['a little', 100, 150, 100, 0],
  ['a little, but fast', 100, 150, 5, 1],
  ['up', 300, 100, 5, 0],
])('pulled %s, a sheet goes or stays', (_, from, to, msAStep, times) => {
  pull(sheet, from, to, msAStep);
  expect(leave).toHaveBeenCalledTimes(times);
});

it('leaves the finger to a list inside until that has reached its upper end', () => {
  // Being 40 points down when the touch begins rules out the pull for that whole gesture.
  list.scrollTop = 40;
  expect(pull(list, 100, 300)).toBe(true);
  expect(leave).not.toHaveBeenCalled();
  list.scrollTop = 0;
  expect(pull(list, 300, 100)).toBe(true);
  expect(pull(list, 100, 300)).toBe(false);
  expect(leave).toHaveBeenCalledTimes(1);
});

it('comes back when its screen keeps it open', () => {
  pull(sheet, 100, 300);
  expect(sheet.style.transform).toBe('translateY(200px)');
  jest.advanceTimersByTime(keptOpenAfterMs);
  expect(sheet.style.transform).toBe('');
});

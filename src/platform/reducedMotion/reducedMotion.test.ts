/*
 * Checks that two subscribers share one native listener, and that the setting is followed from the
 * first answer through a later change. The module keeps its state between tests, so a further test
 * here would find it already following.
 */
import { AccessibilityInfo } from 'react-native';

import { reducedMotion } from './reducedMotion';

it('follows the phone’s setting, with one question for all who want to know', async () => {
  let change: (isReduced: boolean) => void = () => {};
  const follow = jest.spyOn(AccessibilityInfo, 'addEventListener').mockImplementation((_, listener) => {
    change = listener as typeof change;
    return { remove: () => {} } as ReturnType<typeof AccessibilityInfo.addEventListener>;
  });
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(true);
  const [one, other] = [jest.fn(), jest.fn()];
  const leave = reducedMotion.subscribe(one);
  reducedMotion.subscribe(other);
  // Lets the phone's answer, a resolved promise, arrive.
  await Promise.resolve();
  expect(reducedMotion.isWanted()).toBe(true);
  leave();
  change(false);
  expect(reducedMotion.isWanted()).toBe(false);
  // `one` heard the first answer and left; `other` also heard the change to false; the phone was
  // listened to once.
  expect([one, other, follow].map(({ mock }) => mock.calls.length)).toEqual([1, 2, 1]);
});

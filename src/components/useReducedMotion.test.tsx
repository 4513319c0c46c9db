/*
 * Plays a change of the phone's setting: the listener handed to `AccessibilityInfo` is caught,
 * then called by hand, and the hook has to give the new answer.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { isMotionReduced, useReducedMotion } from './useReducedMotion';

it('follows the phone’s setting', async () => {
  let change: (isReduced: boolean) => void = () => {};
  // Set before the hook is drawn; until a listener is caught, `change` does nothing.
  jest.spyOn(AccessibilityInfo, 'addEventListener').mockImplementation((_, listener) => {
    change = listener as typeof change;
    return { remove: () => {} } as ReturnType<typeof AccessibilityInfo.addEventListener>;
  });
  const { result } = await renderHook(useReducedMotion);
  expect(result.current).toBe(false);
  await act(async () => change(true));
  expect(result.current).toBe(true);
  expect(isMotionReduced()).toBe(true);
});

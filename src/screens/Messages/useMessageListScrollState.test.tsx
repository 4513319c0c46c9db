/*
 * Checks the scroll direction shared by two lists through one subscribed reader. Each list
 * measures from its own last position, while the reported state is common to both.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useMessageListScrollState, useScrollReport } from './useMessageListScrollState';

/**
 * The visible height is 700, so a content of 5000 can scroll to 4300 and one of 800 only to 100.
 */
const scrolled = (y: number, height: number) =>
  ({
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 390, height },
      layoutMeasurement: { width: 390, height: 700 },
    },
  }) as NativeSyntheticEvent<NativeScrollEvent>;

it('follows whichever list was scrolled last, and not what a list does by itself', async () => {
  const state = await renderHook(useMessageListScrollState);
  const one = await renderHook(useScrollReport);
  const other = await renderHook(useScrollReport);
  const after = async (list: typeof one, y: number, height = 5000) => {
    await act(() => list.result.current.onScroll(scrolled(y, height)));
    return state.result.current;
  };
  expect(await after(one, 10)).toBe('ScrollingUp');
  expect(await after(one, 300)).toBe('ScrollingDown');
  // Ten back from 300 is less than the step of 24, so nothing changes.
  expect(await after(one, 290)).toBe('ScrollingDown');
  expect(await after(other, 600)).toBe('ScrollingDown');
  expect(await after(other, 500)).toBe('ScrollingUp');
  // This list still counts from 300, not from the other's 500, so 400 is downward.
  expect(await after(one, 400)).toBe('ScrollingDown');
  // Clamped to 0, which is above 400 and therefore upward.
  expect(await after(one, -40)).toBe('ScrollingUp');
  // One that hardly scrolls keeps the field where it is.
  expect(await after(one, 90, 800)).toBe('ScrollingUp');
});

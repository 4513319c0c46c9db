/*
 * Checks how a typed text is sorted into a kind of search, and when a changing text is passed on.
 * The second part runs on fake timers, which move Date.now along with the timeouts.
 */
import { act, renderHook } from '@testing-library/react-native';

import { searchOf, useRestingText } from './search';

it.each([
  ['', undefined],
  ['0012', { code: '0012' }],
  [' 　', { code: ' 　' }],
  ['みかづきー', { hira: 'みかづきー' }],
  ['みか づき', { name: 'みか づき' }],
  ['ミカ', { name: 'ミカ' }],
  ['０７１２', { name: '０７１２' }],
])('searches for "%s" by %j', (text, search) => expect(searchOf(text)).toEqual(search));

it('searches at the first letter, and then once the typing rests', async () => {
  jest.useFakeTimers();
  const { result, rerender } = await renderHook(useRestingText, { initialProps: '' });
  // More than the 200 ms of quiet, so the '1' that follows counts as a first letter.
  await act(async () => void jest.advanceTimersByTime(500));
  await rerender('1');
  expect(result.current).toBe('1');
  await rerender('12');
  await act(async () => void jest.advanceTimersByTime(100));
  await rerender('123');
  // '12' never shows: its timer had run for 100 ms when '123' cancelled it and began another 200.
  expect(result.current).toBe('1');
  await act(async () => void jest.advanceTimersByTime(200));
  expect(result.current).toBe('123');
  jest.useRealTimers();
});

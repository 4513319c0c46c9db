/*
 * Tests how drag and momentum events become a choice, with the list module replaced by one for
 * tests. Fake timers step over the short wait after a finger lets go.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { RangePicker } from './RangePicker';

jest.mock('@/components/List/List', () => jest.requireActual('@/testing/wholeList'));

/**
 * Rows are 44 points high, so 88 rests on index 2, '20'.
 */
const at = (y: number) => ({ nativeEvent: { contentOffset: { y } } });

it('chooses where it rests once a finger has turned it', async () => {
  jest.useFakeTimers();
  const onValueChange = jest.fn();
  await render(
    <RangePicker
      rangeArray={['18', '19', '20']}
      value="18"
      onValueChange={onValueChange}
      searchFilterType="age"
    />,
  );
  const hears = (event: string, y = 0) => fireEvent(screen.getByTestId('list'), event, at(y));

  // No drag came before it, so this counts as the wheel's own scrolling.
  await hears('momentumScrollEnd', 88);
  expect(onValueChange).not.toHaveBeenCalled();

  await hears('scrollBeginDrag');
  await hears('scrollEndDrag', 20);
  // Cancels the wait begun by letting go, so nothing is chosen at 20 while the wheel still runs.
  await hears('momentumScrollBegin', 20);
  await act(() => void jest.advanceTimersByTime(500));
  expect(onValueChange).not.toHaveBeenCalled();
  await hears('momentumScrollEnd', 88);
  expect(onValueChange).toHaveBeenLastCalledWith('20', 'age');

  // Let go between two movements, it goes no further.
  await hears('scrollBeginDrag');
  // No momentum follows, so the wait runs out and 44 / 44 gives index 1, '19'.
  await hears('scrollEndDrag', 44);
  await act(() => void jest.advanceTimersByTime(500));
  expect(onValueChange).toHaveBeenLastCalledWith('19', 'age');
  jest.useRealTimers();
});

/*
 * Scrolls a list of 5000 in a window of 800, so that its end lies at 4200, and notes in `seen`
 * what the hook gave at each drawing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

import { useScrollState } from './useScrollState';

const seen: number[] = [];
function Screen() {
  const { scrollViewProps, offsetBottom } = useScrollState();
  seen.push(offsetBottom);
  return <ScrollView testID="list" {...scrollViewProps} />;
}

const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('list'), {
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 390, height: 5000 },
      layoutMeasurement: { width: 390, height: 800 },
    },
  });

it('tells how near the end is, and draws the screen only when that matters', async () => {
  await render(<Screen />);
  expect(seen).toEqual([0]);

  // At 3600 there are still 600 to go, and all distances from 500 on give 500: the whole way costs
  // one change of state.
  for (let position = 0; position <= 3600; position += 20) await scrollTo(position);
  expect(seen.length).toBeLessThan(5);

  // 3900 leaves 300 and stays 300; 3901 leaves 299, which is rounded down to 250. Likewise 4100
  // gives 100, and 4101 gives 50.
  const near: [position: number, isBelow300: boolean, isBelow100: boolean][] = [
    [3900, false, false],
    [3901, true, false],
    [4100, true, false],
    [4101, true, true],
  ];
  for (const [position, isBelow300, isBelow100] of near) {
    await scrollTo(position);
    const offset = seen.at(-1) ?? NaN;
    expect([offset < 300, offset < 100]).toEqual([isBelow300, isBelow100]);
    expect(offset).toBeGreaterThan(0);
  }
  await act(() => scrollTo(4200));
  expect(seen.at(-1)).toBe(0);
});

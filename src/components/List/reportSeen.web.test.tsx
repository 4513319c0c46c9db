/*
 * Drives the scroller by hand, with a false clock, and collects each place that it reports. It
 * covers both the report at the scroll event and the later one, when the scroll is over.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';

import SeenScrollView from './reportSeen.web';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('reports where a scroll ended, unless another screen covers it by then', () => {
  const places: number[] = [];
  render(
    <SeenScrollView testID="list" onScroll={({ nativeEvent }) => places.push(nativeEvent.contentOffset.y)} />,
  );
  const list = screen.getByTestId('list');
  const scrollTo = (height: number, place: number) => {
    // Configurable, as the height is defined anew at each call.
    Object.defineProperty(list, 'offsetHeight', { configurable: true, value: height });
    list.scrollTop = place;
  };
  scrollTo(600, 900);
  fireEvent.scroll(list);
  // No event goes with this step, so the 950 can come only from the report at the end.
  scrollTo(600, 950);
  act(() => jest.advanceTimersByTime(200));
  expect(places).toEqual([900, 950]);

  fireEvent.scroll(list);
  // A height of 0 is that of a covered screen: the event has told 950 once more, and the closing
  // report of 0 is dropped.
  scrollTo(0, 0);
  act(() => jest.advanceTimersByTime(200));
  expect(places).toEqual([900, 950, 950]);
});

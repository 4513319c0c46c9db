/*
 * Checks in a simulated browser that a row keeps its element when its size is told just before the
 * row above it leaves. The test plays the browser's part: it fixes the sizes, tells them by hand
 * and moves the clock.
 */
import { act, render, screen } from '@testing-library/react';

import { Text } from '@/components/Text/Text';

import { List } from './List';

/** A browser tells of a size before the next frame, and the toolkit hands it on a moment later. */
let tellSize: (row: Element) => void;

beforeEach(() => {
  jest.useFakeTimers();
  // The simulated page lays nothing out, so both sides would be 0 and the list would have no room
  // for rows.
  for (const side of ['clientWidth', 'clientHeight'] as const) {
    jest.spyOn(Element.prototype, side, 'get').mockReturnValue(100);
  }
  window.ResizeObserver = class {
    constructor(tell: ResizeObserverCallback) {
      // Keeps the callback of the observer made last, for the test to call when it likes.
      tellSize = (target) => tell([{ target } as ResizeObserverEntry], this);
    }
    observe() {}
    unobserve() {}
    disconnect() {}
  };
});
afterEach(() => jest.useRealTimers());

it('takes the size of a row that has moved up meanwhile', () => {
  const rows = (...data: string[]) => (
    <List data={data} keyExtractor={String} renderItem={({ item }) => <Text>{item}</Text>} />
  );
  const { rerender } = render(rows('Yui', 'Rin', 'Aoi'));
  act(() => jest.advanceTimersByTime(100));
  const last = screen.getByText('Aoi').parentElement!;
  tellSize(last);
  // Aoi moves from index 2 to 1 while its size is still on its way; the clock then lets it arrive.
  rerender(rows('Rin', 'Aoi'));
  act(() => jest.advanceTimersByTime(100));
  expect(screen.getByText('Aoi').parentElement).toBe(last);
});

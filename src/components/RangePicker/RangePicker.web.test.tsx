/*
 * Tests the wheel in a browser's DOM under a parent that keeps the chosen age: first by arrow
 * keys, then by touch and scroll events with fake timers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { RangePicker } from './RangePicker';

function Ages() {
  const [age, setAge] = useState('19');
  return (
    <RangePicker rangeArray={['18', '19', '20']} value={age} onValueChange={setAge} searchFilterType="age" />
  );
}

it('is one stop for the keyboard, in which the arrows choose', () => {
  render(<Ages />);
  // Looks the rows up anew at each call, since the one with tabIndex 0 changes with the choice.
  const stops = () => screen.getAllByRole('radio').filter((row) => row.tabIndex === 0);
  const press = (key: string) => fireEvent.keyDown(stops()[0]!, { key });
  const chosen = () => screen.getAllByRole('radio', { checked: true }).map((row) => row.textContent);

  expect(stops()).toHaveLength(1);
  press('ArrowDown');
  expect(chosen()).toEqual(['20']);
  expect(document.activeElement).toBe(stops()[0]);
  // '20' is the last value, so there is no next one and the choice stays.
  press('ArrowDown');
  expect(chosen()).toEqual(['20']);
  press('ArrowUp');
  expect(chosen()).toEqual(['19']);
});

it('chooses what a hand has turned to its middle, but nothing by its own scrolling', () => {
  jest.useFakeTimers();
  const { container } = render(<Ages />);
  // Found by the style that useTurning sets on its scroller.
  const wheel = [...container.querySelectorAll<HTMLElement>('*')].find(
    ({ style }) => style.overscrollBehaviorY === 'contain',
  )!;
  const chosen = () => screen.getAllByRole('radio', { checked: true }).map((row) => row.textContent);
  const finger = { changedTouches: [{ identifier: 0, target: wheel }] };
  const turnTo = (top: number) => {
    wheel.scrollTop = top;
    fireEvent.scroll(wheel);
    // Well past the 100 ms after which a wheel that was let go counts as resting.
    act(() => void jest.advanceTimersByTime(500));
  };

  turnTo(88);
  expect(chosen()).toEqual(['19']);
  fireEvent.touchStart(wheel, finger);
  fireEvent.touchMove(wheel, finger);
  // The finger still holds the wheel, so no rest is reported however long it stands.
  turnTo(80);
  expect(chosen()).toEqual(['19']);
  fireEvent.touchEnd(wheel, finger);
  // 80 / 44 is about 1.8, which rounds to index 2, '20'.
  turnTo(80);
  expect(chosen()).toEqual(['20']);
  // The turn ended with the last rest, so this scroll chooses nothing.
  turnTo(0);
  expect(chosen()).toEqual(['20']);
  jest.useRealTimers();
});

import { act, createEvent, fireEvent, render, screen } from '@testing-library/react';
import { View } from 'react-native';

import { PressGuard } from './PressGuard';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const card = (isLeaving: boolean) => (
  <View>
    <button>Pay</button>
    <input aria-label="Words" />
    <PressGuard isLeaving={isLeaving} />
  </View>
);
/** Whether the key does there what it does by itself. */
const key = (target: HTMLElement, name: string) => fireEvent.keyDown(target, { key: name });

it('lets no key of a double press choose, neither in what has just come nor in what is leaving', async () => {
  const { rerender } = render(card(false));
  const [pay, words] = [screen.getByRole('button'), screen.getByRole('textbox')];
  // In a field, it would send the form before anything is written.
  const taken = () => [key(pay, 'Enter'), key(pay, ' '), key(words, 'Enter')];
  expect(taken()).toEqual([false, false, false]);
  await act(async () => jest.advanceTimersByTime(500));
  expect(taken()).toEqual([true, true, true]);
  rerender(card(true));
  key(words, 'a');
  expect(taken()).toEqual([false, false, false]);
  rerender(card(false));
  expect(taken()).toEqual([true, true, true]);
});

it.each(['Tab', 'a'])('means nobody who has pressed another key since, such as "%s"', (other) => {
  render(card(false));
  const pay = screen.getByRole('button');
  key(pay, other);
  expect(key(pay, 'Enter')).toBe(true);
});

it.each([
  ['began on it', 'PressGuard', 0],
  ['is noticed late', 'Pay', 300],
])('takes a press that %s, also if it has gone by the time of the click', async (_, place, at) => {
  const pressed = jest.fn();
  document.addEventListener('click', pressed);
  const shownAt = performance.now();
  render(card(false));
  const pay = screen.getByRole('button');
  const press = (target: HTMLElement, time: number) => {
    const down = createEvent.pointerDown(target);
    Object.defineProperty(down, 'timeStamp', { value: shownAt + time });
    fireEvent(target, down);
  };
  const pass = () => act(async () => jest.advanceTimersByTime(500));
  if (place === 'PressGuard') press(screen.getByTestId(place), at);
  await pass();
  expect(screen.queryByTestId('PressGuard')).toBeNull();
  if (place === 'Pay') press(pay, at);
  fireEvent.click(pay, { detail: 1 });
  expect(pressed).not.toHaveBeenCalled();
  press(pay, 500);
  fireEvent.click(pay, { detail: 1 });
  expect(pressed).toHaveBeenCalledTimes(1);
  document.removeEventListener('click', pressed);
});

it('leaves the keyboard where it is, also in a field that has just got it', () => {
  render(card(false));
  expect(fireEvent.mouseDown(screen.getByTestId('PressGuard'))).toBe(false);
});

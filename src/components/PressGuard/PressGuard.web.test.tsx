import { act, fireEvent, render, screen } from '@testing-library/react';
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

it('takes a touch that began on it, also if it has gone by the time the finger is lifted', async () => {
  const pressed = jest.fn();
  document.addEventListener('click', pressed);
  render(card(false));
  const pay = screen.getByRole('button');
  const touch = (target: HTMLElement) => {
    const touches = [{ identifier: 0, target, force: 1 }];
    fireEvent.touchStart(target, { touches, changedTouches: touches });
  };
  const click = () => fireEvent.click(pay, { detail: 1 });
  touch(screen.getByTestId('PressGuard'));
  await act(async () => jest.advanceTimersByTime(500));
  expect(screen.queryByTestId('PressGuard')).toBeNull();
  click();
  expect(pressed).not.toHaveBeenCalled();
  touch(pay);
  click();
  expect(pressed).toHaveBeenCalledTimes(1);
  document.removeEventListener('click', pressed);
});

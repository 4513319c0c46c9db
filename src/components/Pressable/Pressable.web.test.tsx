import { fireEvent, render, screen } from '@testing-library/react';

import { Text } from '@/components/Text/Text';

import { Pressable } from './Pressable';

const opacityOf = (element: HTMLElement) => getComputedStyle(element).opacity;

it('answers the moment it is touched, and only while it is held', () => {
  render(
    <Pressable>
      <Text>Like</Text>
    </Pressable>,
  );
  const button = screen.getByRole('button');
  expect(opacityOf(button)).not.toBe('0.7');
  fireEvent.mouseDown(button, { button: 0, buttons: 1 });
  expect(opacityOf(button)).toBe('0.7');
  fireEvent.mouseUp(button, { button: 0 });
  expect(opacityOf(button)).not.toBe('0.7');
});

it('keeps a press from what lies below it also while it takes none', () => {
  render(<Pressable disabled />);
  expect(getComputedStyle(screen.getByRole('button')).pointerEvents).toBe('auto');
});

it('is no button where it only takes presses beside something else', () => {
  const press = jest.fn();
  render(
    <Pressable accessible={false} onPress={press} testID="surface">
      <Pressable role="checkbox" />
    </Pressable>,
  );
  const surface = screen.getByTestId('surface');
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByRole('checkbox').tabIndex).toBe(0);
  expect(surface.tabIndex).toBe(-1);
  fireEvent.mouseDown(surface, { button: 0, buttons: 1 });
  expect(opacityOf(surface)).not.toBe('0.7');
  fireEvent.click(surface);
  expect(press).toHaveBeenCalledTimes(1);
});

it('shows its menu at a right click or the menu key, and once at a finger’s long press', () => {
  jest.useFakeTimers();
  const press = jest.fn();
  const openMenu = jest.fn();
  render(<Pressable onPress={press} onMenu={openMenu} />);
  const button = screen.getByRole('button');
  expect(fireEvent.contextMenu(button)).toBe(false);
  expect(openMenu).toHaveBeenCalledTimes(1);

  const touch = {
    changedTouches: [{ identifier: 0, target: button }],
    touches: [{ identifier: 0, target: button }],
  };
  fireEvent.touchStart(button, touch);
  jest.advanceTimersByTime(600);
  fireEvent.contextMenu(button);
  expect(openMenu).toHaveBeenCalledTimes(2);
  // Otherwise some browsers click what has opened below the finger.
  const lift = () => fireEvent.touchEnd(button, { ...touch, touches: [] });
  expect(lift()).toBe(false);
  fireEvent.click(button);
  expect(press).not.toHaveBeenCalled();
  fireEvent.touchStart(button, touch);
  expect(lift()).toBe(true);
  jest.useRealTimers();
});

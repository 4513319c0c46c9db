import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { FloatingPill } from './FloatingPill';

function Tag() {
  const [isDone, setDone] = useState(false);
  return <FloatingPill text={isDone ? 'Added' : 'Add'} isDone={isDone} onPress={() => setDone(!isDone)} />;
}

it('takes back what is done by a later press, never by the second one of a double press', async () => {
  jest.useFakeTimers();
  await render(<Tag />);
  const press = () => fireEvent.press(screen.getByRole('button'));
  const wait = () => act(async () => jest.advanceTimersByTime(500));
  const guard = () => screen.queryByTestId('PressGuard');
  await wait();
  expect(guard()).toBeNull();
  await press();
  expect(screen.getByText('Added')).toBeTruthy();
  // It takes the second press.
  expect(guard()).toBeTruthy();
  await wait();
  expect(guard()).toBeNull();
  await press();
  expect(screen.getByText('Add')).toBeTruthy();
  jest.useRealTimers();
});

/*
 * Drives `AlertHost` through `showAlert` and checks the order of alerts, their ways out and the
 * button that has the focus. The queue lives in a module that all the tests share, so each one
 * must leave it empty for the next.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';

import { showAlert } from '@/platform/alert/alert';
import { drawnAlerts } from '@/platform/alert/drawnAlerts';

import { AlertHost } from './AlertHost';

const show = (...alert: Parameters<typeof showAlert>) => act(async () => showAlert(...alert));
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const escape = () => fireEvent.keyUp(document, { key: 'Escape' });
const guard = () => screen.queryAllByTestId('PressGuard')[0];
/**
 * `fireEvent` ignores what covers an element, so the target is chosen by hand: the guard while it
 * lies on top, as in a real browser, and the backdrop afterwards.
 */
const beside = () => fireEvent.click(guard() ?? screen.getByTestId('Backdrop'));
const readIt = () => waitFor(() => expect(guard()).toBeUndefined());
/**
 * The label joins title and message by a line break and leaves out an empty one; undefined means
 * that no alert is open.
 */
const shown = () => screen.queryByRole('alertdialog')?.getAttribute('aria-label');

beforeEach(() => void render(<AlertHost />));
afterEach(() => {
  jest.restoreAllMocks();
  // The head of the queue is read again after each removal, so alerts left waiting by a failed
  // test go as well.
  for (let left = drawnAlerts.first(); left; left = drawnAlerts.first()) drawnAlerts.remove(left.id);
});

it('shows one alert at a time, in the order in which they came, each with a way out', async () => {
  await show('Offline', 'Try again later.');
  await show(undefined, 'Saved');
  expect(shown()).toBe('Offline\nTry again later.');
  press('OK');
  expect(shown()).toBe('Saved');
  press('OK');
  expect(shown()).toBeUndefined();
});

it('gives the answer once, after the alert has gone, so that the answer may show the next one', async () => {
  const onPress = jest.fn(() => showAlert('Signed out'));
  await show('Sign out?', '', [
    { text: 'Stay', style: 'cancel' },
    { text: 'Sign out', onPress },
  ]);
  const button = screen.getByRole('button', { name: 'Sign out' });
  // Both clicks fall into one `act`, so the second comes before React has drawn the alert's
  // absence.
  act(() => {
    button.click();
    button.click();
  });
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(shown()).toBe('Signed out');
});

it('can be left without an answer only where the caller allows it', async () => {
  await show('Update needed', '', [{ text: 'Update' }]);
  await readIt();
  beside();
  escape();
  expect(shown()).toBe('Update needed');
  press('Update');

  const onPress = jest.fn();
  // Here a press beside the card closes the alert once the guard has gone, and "Read" must not be
  // taken as the answer.
  await show('News', '', [{ text: 'Read', onPress }], { cancelable: true });
  // The second tap of a double one is no answer.
  beside();
  expect(shown()).toBe('News');
  await readIt();
  beside();
  expect(shown()).toBeUndefined();
  expect(onPress).not.toHaveBeenCalled();
});

it('takes the Escape key as the button that cancels', async () => {
  const onPress = jest.fn();
  await show('Sign out?', '', [{ text: 'Stay', style: 'cancel', onPress }, { text: 'Sign out' }]);
  escape();
  expect(shown()).toBeUndefined();
  expect(onPress).toHaveBeenCalledTimes(1);
});

it.each([
  [[{ text: 'Stay', style: 'cancel' }, { text: 'Sign out' }], 'Sign out'],
  [
    [
      { text: 'Delete', style: 'destructive' },
      { text: 'Keep', style: 'cancel' },
    ],
    'Keep',
  ],
] as const)('the Enter key never destroys anything: %j', async (buttons, name) => {
  await show('Sure?', '', [...buttons]);
  // Enter presses the focused button, so the focus stands for the key: on the main button where
  // nothing is destroyed, otherwise on the first that isn't destructive.
  expect(document.activeElement?.textContent).toBe(name);
});

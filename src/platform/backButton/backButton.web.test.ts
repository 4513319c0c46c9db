import { waitFor } from '@testing-library/react';

import { onBackButton } from './backButton';

/** The browser goes back, and perhaps further or forth again, in its own time. */
function back(isDone: () => boolean): Promise<void> {
  window.history.back();
  return waitFor(() => expect(isDone()).toBe(true));
}
const isSpare = () => window.history.state?.isSpare === true;

it('gives the browser’s back button to whoever uses it first, and the page back once nobody does', async () => {
  window.history.pushState({ page: 'client' }, '');
  const screen = jest.fn(() => false);
  const stack = jest.fn(() => true);
  const stops = [onBackButton(stack), onBackButton(screen)];
  document.body.click();
  document.body.click();

  for (const times of [1, 2]) {
    await back(() => stack.mock.calls.length === times && isSpare());
    expect(screen).toHaveBeenCalledTimes(times);
  }

  const modal = document.body.appendChild(document.createElement('div'));
  modal.setAttribute('aria-modal', 'true');
  document.addEventListener('keyup', ({ key }) => key === 'Escape' && modal.remove(), { once: true });
  await back(() => !modal.isConnected && isSpare());
  expect(stack).toHaveBeenCalledTimes(2);

  stack.mockReturnValue(false);
  await back(() => window.history.state === null);
  stops.forEach((stop) => stop());
});

import { onBackButton } from './backButton';

const back = () =>
  new Promise<void>((resolve) => {
    window.addEventListener('popstate', () => setTimeout(resolve, 50), { once: true });
    window.history.back();
  });

it('gives the browser’s back button to whoever uses it first, and the page back once nobody does', async () => {
  window.history.pushState({ page: 'client' }, '');
  const screen = jest.fn(() => false);
  const stack = jest.fn(() => true);
  const stops = [onBackButton(stack), onBackButton(screen)];
  document.body.click();
  document.body.click();

  for (const times of [1, 2]) {
    await back();
    expect(screen).toHaveBeenCalledTimes(times);
    expect(stack).toHaveBeenCalledTimes(times);
    expect(window.history.state).toEqual({ isSpare: true });
  }

  const modal = document.body.appendChild(document.createElement('div'));
  modal.setAttribute('aria-modal', 'true');
  document.addEventListener('keyup', ({ key }) => key === 'Escape' && modal.remove(), { once: true });
  await back();
  expect(modal.isConnected).toBe(false);
  expect(stack).toHaveBeenCalledTimes(2);

  stack.mockReturnValue(false);
  await back();
  expect(window.history.state).toBeNull();
  stops.forEach((stop) => stop());
});

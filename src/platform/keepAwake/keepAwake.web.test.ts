/*
 * Fakes the browser's wake lock and the page's visibility, and checks that locks requested and
 * locks released come out equal.
 */
import { keepAwake } from './keepAwake';

const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

it('takes the lock anew at each return to the page, and gives every one back', async () => {
  const release = jest.fn();
  const request = jest.fn(async () => ({ release }));
  Object.defineProperty(navigator, 'wakeLock', { value: { request }, configurable: true });
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  const show = (state: DocumentVisibilityState) => {
    visibility.mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  };
  const end = keepAwake();
  await settle();
  show('hidden');
  show('visible');
  // Releases the first lock at once. The second finds `isOver` set when it arrives and is released
  // then, which makes two of each.
  end(); // The second lock only arrives now.
  await settle();
  expect(request).toHaveBeenCalledTimes(2);
  expect(release).toHaveBeenCalledTimes(2);
  show('visible');
  expect(request).toHaveBeenCalledTimes(2);

  // A refused lock must not surface as an unhandled rejection.
  request.mockRejectedValue(new Error('battery low') as never);
  keepAwake()();
  await settle();
});

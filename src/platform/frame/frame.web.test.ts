/*
 * Checks on either side of the width limit whether the page gets a frame.
 */
import { showInPhoneFrame } from './frame';

const windowOf = (width: number) => Object.assign(window, { innerWidth: width });

it('leaves a phone-sized window to the client', () => {
  windowOf(390);
  expect(showInPhoneFrame()).toBe(false);
  expect(document.querySelector('iframe')).toBeNull();
});

it('puts a wide window’s client into one frame with the same address', () => {
  // The link in the query must reach the framed client, so the whole address is compared below.
  window.history.replaceState(null, '', '/?link=quorel%3A%2F%2Fchat%2F12');
  windowOf(1280);
  expect(showInPhoneFrame()).toBe(true);
  expect([...document.querySelectorAll('iframe')].map(({ src }) => src)).toEqual([window.location.href]);
});

/*
 * Fires real DOM events at the body and checks which of them `onGoneOn` takes for going on.
 */
import { windowLayers } from '@/platform/hosts/windowLayers';

import { onGoneOn } from './goneOn';

let closeSheet = () => {};
const openSheet = () => void (closeSheet = windowLayers.add(() => {}));
const dispatch = (event: Event) => () => void document.body.dispatchEvent(event);
const bubbles = { bubbles: true };

it.each<[what: string, does: () => void, goesOn: boolean]>([
  ['types', dispatch(new InputEvent('input', { ...bubbles, inputType: 'insertText' })), true],
  ['turns a switch', dispatch(new Event('input', bubbles)), false],
  ['presses beside', dispatch(new MouseEvent('click', bubbles)), false],
  ['is shown something unasked', openSheet, false],
  [
    'opens a sheet',
    () => {
      // `onGoneOn` listens in the capture phase, so it sees no layer open before this handler
      // opens the sheet.
      document.body.addEventListener('click', openSheet, { once: true });
      document.body.click();
    },
    true,
  ],
])('tells whether whoever %s has gone on', async (_, does, goesOn) => {
  const tell = jest.fn();
  const stop = onGoneOn(tell);
  does();
  // A press is judged in a timeout set during the click; this later one runs after it.
  await new Promise((resolve) => setTimeout(resolve));
  expect(tell).toHaveBeenCalledTimes(Number(goesOn));
  stop();
  closeSheet();
});

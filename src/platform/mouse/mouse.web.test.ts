/*
 * Pulls a mouse over a strip that scrolls sideways, then checks how far the strip went and whether
 * the button heard a click.
 */
import { fireEvent } from '@testing-library/react';

import { teachMouse } from './mouse';

const pressed = jest.fn();
const strip = document.body.appendChild(document.createElement('div'));
strip.innerHTML = '<button></button><textarea></textarea>';
strip.style.overflowX = 'scroll';
// The test's DOM lays nothing out, and only a strip with content wider than itself can be pulled.
Object.defineProperties(strip, { scrollWidth: { value: 900 }, clientWidth: { value: 300 } });
const [button, field] = [...strip.children] as [Element, Element];
button.addEventListener('click', pressed);

beforeAll(teachMouse);
beforeEach(() => void (strip.scrollLeft = 100));

// Moving 60 to the left takes the strip from 100 to 160; 4 is less than the 10 that make a pull.
it.each([
  ['a button', button, 4, { scrolls: 0, presses: 1 }],
  ['a strip by its button', button, 60, { scrolls: 60, presses: 0 }],
  ['over words in a field', field, 60, { scrolls: 0, presses: 0 }],
])('a mouse goes over %s', (_, target, way, { scrolls, presses }) => {
  fireEvent.mouseDown(target, { clientX: 200 });
  fireEvent.mouseMove(target, { clientX: 200 - way, buttons: 1 });
  fireEvent.mouseUp(target, { clientX: 200 - way });
  fireEvent.click(target, { clientX: 200 - way, detail: 1 });
  expect(strip.scrollLeft).toBe(100 + scrolls);
  expect(pressed).toHaveBeenCalledTimes(presses);
});

it('leaves clicks that no mouse made', () => {
  fireEvent.mouseDown(button, { clientX: 200 });
  // It lies 200 from the press, yet `detail: 0` lets it through.
  fireEvent.click(button, { clientX: 0, detail: 0 });
  expect(pressed).toHaveBeenCalledTimes(1);
});

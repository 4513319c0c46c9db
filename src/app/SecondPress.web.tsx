import { useState } from 'react';

import { PressGuard } from '@/components/PressGuard/PressGuard';

/** How far the second press of a double one may be from the first. */
const reach = 32;

let pressed = { x: 0, y: 0 };
document.addEventListener('pointerdown', ({ clientX: x, clientY: y }) => (pressed = { x, y }), true);

/**
 * In a browser, one screen takes another's place at once. Where the press was that led to it, a second one would hit
 * what is there now; everywhere else, the new screen can be scrolled and pressed. Drawn afresh for each screen.
 */
export function SecondPress() {
  const [{ x, y }] = useState(pressed);
  return (
    <PressGuard
      style={{ position: 'absolute', left: x - reach, top: y - reach, width: 2 * reach, height: 2 * reach }}
    />
  );
}

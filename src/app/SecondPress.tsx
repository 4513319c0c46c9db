import { useState } from 'react';

import { PressGuard } from '@/components/PressGuard/PressGuard';
import { useExpectedPress } from '@/components/PressGuard/secondPress';

import { lastPress } from './lastPress';

/** How far the second press of a double one may be from the first. */
const reach = 32;

function Guard() {
  const [{ x, y }] = useState(lastPress);
  return (
    <PressGuard
      style={{ position: 'absolute', left: x - reach, top: y - reach, width: 2 * reach, height: 2 * reach }}
    />
  );
}

/**
 * Browsers show a screen at once, and Android lets it be pressed while it still comes in. Where the press was that led to
 * it, a second one would hit what is there now; everywhere else, the new screen can be scrolled and pressed. Drawn afresh
 * for each screen, and by itself where `expectSecondPress` asks for it.
 */
export const SecondPress = () => <Guard key={useExpectedPress()} />;

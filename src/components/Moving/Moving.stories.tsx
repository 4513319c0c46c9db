/*
 * Moves a heart 120 points to the right and back without end, 1.5 seconds each way, slowing at
 * both turns.
 */
import type { Stories } from '@/catalogue/stories';
import { Text } from '@/components/Text/Text';

import { Moving } from './Moving';

export const stories: Stories = {
  'there and back': () => (
    <Moving
      way={[
        [0, { translateX: 0 }],
        [1, { translateX: 120 }],
      ]}
      durationMs={1500}
      easing="ease-in-out"
      repeats="and back"
    >
      <Text>♥</Text>
    </Moving>
  ),
};

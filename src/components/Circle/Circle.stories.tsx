/*
 * The circle at its default size, and at 24 points with its purple replaced.
 */
import type { Stories } from '@/catalogue/stories';
import { theme } from '@/theme/theme';

import { Circle } from './Circle';

export const stories: Stories = {
  'Three tenths of the window': () => <Circle />,
  'Small and pink': () => <Circle size={24} style={{ backgroundColor: theme.colors.quorelPink.hex }} />,
};

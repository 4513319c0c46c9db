/*
 * Shows the bar empty, two fifths full and full, in its default colours.
 */
import type { Stories } from '@/catalogue/stories';

import { ProgressBar } from './ProgressBar';

export const stories: Stories = {
  Start: () => <ProgressBar progress={0} />,
  'On the way': () => <ProgressBar progress={0.4} />,
  Done: () => <ProgressBar progress={1} />,
};

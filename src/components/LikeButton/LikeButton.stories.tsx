/*
 * Shows the like button in five states, each set by props alone and none with a press handler.
 */
import type { Stories } from '@/catalogue/stories';

import { LikeButton } from './LikeButton';

export const stories: Stories = {
  Enabled: () => <LikeButton />,
  'Costs more': () => <LikeButton rate={3} />,
  'With a message': () => <LikeButton withMessage />,
  Loading: () => <LikeButton loading rate={2} />,
  Disabled: () => <LikeButton disabled />,
};

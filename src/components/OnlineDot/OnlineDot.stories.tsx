/*
 * Shows the three looks; the private member is online too, and still gets the eye.
 */
import type { Stories } from '@/catalogue/stories';

import { OnlineDot } from './OnlineDot';

export const stories: Stories = {
  Online: () => <OnlineDot isOnline />,
  Away: () => <OnlineDot />,
  Private: () => <OnlineDot isOnline isPrivate />,
};

import type { Marketing } from './contract';
import { withoutExtras } from './withoutExtras';

/** The marketing service follows phones only. */
export const marketing: Marketing = {
  ...withoutExtras,
  view: () => undefined,
  track: () => undefined,
  identify: async () => undefined,
};

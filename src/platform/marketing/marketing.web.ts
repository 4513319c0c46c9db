import type { Marketing } from './contract';

/** The marketing service follows phones only. */
export const marketing: Marketing = {
  view: () => undefined,
  track: () => undefined,
  identify: async () => undefined,
};

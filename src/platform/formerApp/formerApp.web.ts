import type { FormerApp } from './contract';

/** No client came before this one in a browser. */
export const formerApp: FormerApp = {
  readAll: async () => ({}),
  forget: async () => undefined,
};

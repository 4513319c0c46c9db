import type { Attribution } from './contract';

/** Installations are counted on phones only. */
export const attribution: Attribution = {
  start: () => undefined,
  event: () => undefined,
  attributionId: async () => '',
  trackerToken: async () => '',
  details: async () => ({ trackerToken: '', trackerName: '', networkName: '' }),
};

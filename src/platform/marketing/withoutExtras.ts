import type { MarketingExtras } from './contract';

/**
 * Variables and pushes of the marketing service need modules that can't be installed beside its present core.
 * Until they can, nothing is registered or delivered.
 */
export const withoutExtras: MarketingExtras = {
  fetchVariables: async () => undefined,
  variable: () => undefined,
  trackVariables: () => undefined,
  registerForPushes: async () => undefined,
};

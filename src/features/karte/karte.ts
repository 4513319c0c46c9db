import { marketing } from '@/platform/marketing/marketing';
import type { EventValues } from '@/platform/marketing/contract';

import { KarteEvent } from './events';
import { KarteKey } from './variables';
import { KarteViewTitle, type KarteView } from './views';

const getString = (name: KarteKey, fallback = '') => {
  const value = marketing.variable(name);
  return typeof value === 'string' ? value : fallback;
};

/** The marketing service as the client uses it. Nothing here fails for the member, or keeps them waiting. */
export const Karte = {
  fetchVariables: () => marketing.fetchVariables(),
  keys: () => Object.keys(KarteKey) as (keyof typeof KarteKey)[],
  getString,
  get: getString,
  getBoolean(name: KarteKey, fallback = false) {
    const value = marketing.variable(name);
    return typeof value === 'boolean' ? value : fallback;
  },
  getNumber(name: KarteKey, fallback = 0) {
    const value = marketing.variable(name);
    return typeof value === 'number' ? value : fallback;
  },
  getObject(name: KarteKey, fallback: object = {}) {
    const value = marketing.variable(name);
    return typeof value === 'object' && value !== null ? value : fallback;
  },
  trackVariableImpression: (names: readonly KarteKey[], values?: EventValues) =>
    marketing.trackVariables('shown', names, values),
  trackVariableClick: (names: readonly KarteKey[], values?: EventValues) =>
    marketing.trackVariables('clicked', names, values),
  track: (event: KarteEvent, values?: EventValues) => marketing.track(event, values),
  Track: {
    view: (view: KarteView) => marketing.view(view, KarteViewTitle[view]),
    Event: {
      trackIdentify: (values: EventValues) => marketing.identify(values),
      point: (values: EventValues) => marketing.track(KarteEvent.usedPoint, values),
      directMessage: (values: EventValues) => marketing.track(KarteEvent.directMessage, values),
    },
  },
} as const;

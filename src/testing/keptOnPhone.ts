import type { Store } from 'redux';

import { otherWindows } from '@/platform/otherWindows/otherWindows';
import { createPersistor } from '@/store/persistence';
import { plans } from '@/store/snapshots';

/** What a phone keeps between runs; each store that is `started` with it is one run of the client. */
export function keptOnPhone() {
  const plain = new Map<string, string>();
  const secure = new Map<string, string>();
  const started = async (store: Store) => {
    const persistor = createPersistor(store, {
      plans,
      storage: {
        getItem: async (key) => plain.get(key) ?? null,
        setItem: async (key, value) => void plain.set(key, value),
        removeItem: async (key) => void plain.delete(key),
      },
      secrets: {
        get: async (key) => secure.get(key) ?? null,
        set: async (key, value) => void secure.set(key, value),
        remove: async (key) => void secure.delete(key),
      },
      otherWindows,
      onLeavingForeground: () => () => undefined,
      report: (error) => {
        throw error;
      },
    });
    await persistor.start();
    return persistor;
  };
  return { plain, secure, started };
}

/*
 * Keeps texts on the phone in the key-value store of expo-sqlite, handing each call straight on.
 */
import { Storage as Database } from 'expo-sqlite/kv-store';

import type { Storage } from './contract';

export const storage: Storage = {
  getItem: (key) => Database.getItem(key),
  setItem: (key, value) => Database.setItem(key, value),
  removeItem: (key) => Database.removeItem(key),
  getAllKeys: () => Database.getAllKeys(),
};

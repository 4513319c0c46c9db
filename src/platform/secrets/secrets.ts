import * as SecureStore from 'expo-secure-store';

import type { Secrets } from './contract';

/** Readable while a push wakes the locked phone; never copied to another phone by a backup. */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const secrets: Secrets = {
  get: (key) => SecureStore.getItemAsync(key, options),
  set: (key, value) => SecureStore.setItemAsync(key, value, options),
  remove: (key) => SecureStore.deleteItemAsync(key, options),
};

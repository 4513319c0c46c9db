/*
 * Puts `secrets` through the shared `keepsTexts` checks, with a map in place of the phone's
 * keychain.
 */
import { keepsTexts } from '../storage/keepsTexts';
import { secrets } from './secrets';

const mockKeychain = new Map<string, string>();
jest.mock('expo-secure-store', () => {
  // Lets through letters, digits, `_`, `.` and `-`: `a.b` passes, `a/b` doesn't. The callers are
  // async, so the throw reaches them as a rejection.
  const check = (key: string) => {
    if (!/^[\w.-]+$/.test(key)) throw new Error('Invalid key');
  };
  return {
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 4,
    getItemAsync: async (key: string) => (check(key), mockKeychain.get(key) ?? null),
    setItemAsync: async (key: string, value: string) => (check(key), void mockKeychain.set(key, value)),
    deleteItemAsync: async (key: string) => (check(key), void mockKeychain.delete(key)),
  };
});

keepsTexts({ getItem: secrets.get, setItem: secrets.set, removeItem: secrets.remove });

/*
 * Puts the phone's store through the shared test, with a map in place of the database.
 */
import { keepsTexts } from './keepsTexts';
import { storage } from './storage';

/**
 * Jest lifts the mock above the imports and lets its factory name outer variables only if they
 * begin with "mock".
 */
const mockRows = new Map<string, string>();
jest.mock('expo-sqlite/kv-store', () => ({
  Storage: {
    getItem: async (key: string) => mockRows.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockRows.set(key, value),
    removeItem: async (key: string) => void mockRows.delete(key),
    getAllKeys: async () => [...mockRows.keys()],
  },
}));

keepsTexts(storage);

/*
 * Describes a browser by fixed values and an id that is made once and then kept in storage.
 */
import Constants from 'expo-constants';

import { storage } from '../storage/storage';
import type { Device } from './contract';

const idKey = 'device/id';
/**
 * Holds the promise rather than the id, so that calls made while storage is still being read share
 * one id.
 */
let id: Promise<string> | undefined;

async function readOrMakeId(): Promise<string> {
  const stored = await storage.getItem(idKey);
  if (stored) return stored;
  // Sixteen random bytes become 32 hexadecimal digits; the padding keeps a byte of 10 as "0a".
  const made = Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) =>
    byte.toString(16).padStart(2, '0'),
  ).join('');
  await storage.setItem(idKey, made);
  return made;
}

export const device: Device = {
  os: 'web',
  platformType: 'android',
  osVersion: 0,
  systemVersion: '',
  model: 'Browser',
  appVersion: Constants.expoConfig?.version ?? '',
  uniqueId: () => (id ??= readOrMakeId()),
  advertisingIds: async () => ({ idfa: '', idfv: '', adid: '', androidId: '' }),
};

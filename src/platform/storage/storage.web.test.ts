import { secrets } from '../secrets/secrets';
import { fakeIndexedDB } from './fakeIndexedDB';
import { keepsTexts } from './keepsTexts';
import { storage } from './storage';

const browser = fakeIndexedDB();
Object.assign(globalThis, { indexedDB: browser.indexedDB });

keepsTexts(storage);

it('keeps secrets apart from plain entries', async () => {
  await secrets.set('login.token', 'of a member');
  await expect(secrets.get('login.token')).resolves.toBe('of a member');
  await expect(storage.getItem('login.token')).resolves.toBeNull();
  await expect(storage.getAllKeys()).resolves.not.toContain('login.token');
});

it('says so when the disk is full, and keeps what was there', async () => {
  await storage.setItem('root', 'old');
  browser.faults.full = true;
  await expect(storage.setItem('root', 'new')).rejects.toThrow('Quota');
  browser.faults.full = false;
  await expect(storage.getItem('root')).resolves.toBe('old');
});

it('goes on after the browser has closed its database', async () => {
  await storage.setItem('root', 'kept');
  for (const connection of browser.connections) (connection.onversionchange as () => void)();
  await expect(storage.getItem('root')).resolves.toBe('kept');
});

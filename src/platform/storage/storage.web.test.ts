/*
 * Tests the browser's store against a fake database: the shared test first, then a full disk, a
 * lost connection and the openings begun by the page. The tests before the last share one fake and
 * its rows, so a fault that is switched on has to be switched off again.
 */
import { readFileSync } from 'node:fs';

import { secrets } from '../secrets/secrets';
import { createBrowserStore } from './browserStore';
import { fakeIndexedDB } from './fakeIndexedDB';
import { keepsTexts } from './keepsTexts';
import { storage } from './storage';

const browser = fakeIndexedDB();
// Early enough although the store is already imported: it looks for indexedDB at its first call,
// not when it is created.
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
  // The request itself succeeds; the error comes with the abort after it, so a store that trusted
  // the request would resolve here.
  await expect(storage.setItem('root', 'new')).rejects.toThrow('Quota');
  browser.faults.full = false;
  await expect(storage.getItem('root')).resolves.toBe('old');
});

it('goes on after the browser has closed its database', async () => {
  await storage.setItem('root', 'kept');
  // Each handler closes its connection and makes the store forget it. Were it kept, the next read
  // would throw on a closed connection.
  for (const connection of browser.connections) (connection.onversionchange as () => void)();
  await expect(storage.getItem('root')).resolves.toBe('kept');
});

// The number is how many timer turns pass before the stores are used: after one the fake is in its
// upgrade, after two it has succeeded.
it.each([
  ['just begun', 0],
  ['on a first visit, its tables still being made', 1],
  ['done', 2],
])('takes over the stores that the page itself opens: %s', async (_, turns) => {
  const page = readFileSync('public/index.html', 'utf8');
  const opened = fakeIndexedDB();
  // A new fake has no databases yet, so each opening goes through the upgrade.
  Object.assign(globalThis, { indexedDB: opened.indexedDB });
  // Runs the script of the real page, so the names and the table it sets up are tested together
  // with the store.
  window.eval(/<script>([^]*?)<\/script>/.exec(page)![1]!);
  for (let turn = 0; turn < turns; turn += 1) await new Promise((resolve) => setTimeout(resolve, 0));

  for (const name of ['quorel', 'quorel-secrets']) {
    const store = createBrowserStore(name);
    await store.setItem('key', name);
    await expect(store.getItem('key')).resolves.toBe(name);
  }
  // One opening for each name: a store that passed over the page's request would add its own.
  expect(opened.faults.opens).toBe(2);
});

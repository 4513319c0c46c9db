/*
 * Tests renewProject on a temporary folder with generators that only make a directory, and
 * nativeSources on the real project under changed environment variables. The first test is one
 * sequence: its steps rely on the folder and the record that earlier ones left. A marker file
 * shows whether a project was replaced, and a mocked console.log holds what was said.
 */
import assert from 'node:assert/strict';
import { existsSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';

import { nativeSources, renewProject } from './nativeProject.ts';

test('a native project is generated anew once its sources have changed or it may be incomplete', async (t) => {
  const root = mkdtempSync(join(tmpdir(), 'quorel-native-'));
  t.after(() => rmSync(root, { recursive: true }));
  const said = t.mock.method(console, 'log', () => {});
  const android = join(root, 'android');
  const changedByHand = join(android, 'changed-by-hand');
  // Fails if the folder still stands, so renewProject has to delete it before it generates.
  const generate = async () => void mkdirSync(android);
  const interrupted = async () => {
    await generate();
    throw new Error('interrupted');
  };
  /** Whether the project that stood there, with what was changed in it, has gone; and what the developer was told. */
  const renew = async (sources: string, work = generate) => {
    // With no folder there is no marker either, so a project made from nothing counts as new, too.
    if (existsSync(android)) writeFileSync(changedByHand, '');
    said.mock.resetCalls();
    await renewProject(android, sources, work);
    return { isNew: !existsSync(changedByHand), told: said.mock.calls.map(({ arguments: [line] }) => line) };
  };
  const anew = (reason: RegExp, { isNew, told }: Awaited<ReturnType<typeof renew>>) => {
    assert.equal(isNew, true);
    assert.equal(told.length, 1);
    assert.match(told[0], reason);
  };

  await renewProject(join(root, 'ios'), 'one', async () => void mkdirSync(join(root, 'ios')));
  // It has no record of its sources, hence the reason "old or incomplete" instead of "have
  // changed".
  mkdirSync(android); // As one that somebody generated without this.
  anew(/android\/ anew.* old or incomplete/, await renew('one'));
  assert.deepEqual(await renew('one'), { isNew: false, told: [] });
  anew(/have changed/, await renew('two'));
  // The old record is deleted before the work and the new one is written after it. The half-made
  // folder therefore has none, and the next call with the same sources generates again.
  await assert.rejects(renew('three', interrupted), /interrupted/);
  anew(/incomplete/, await renew('three'));
  rmSync(android, { recursive: true });
  // The record went with the folder. Nothing made by hand can be lost now, so nothing is said.
  assert.deepEqual(await renew('three'), { isNew: true, told: [] });
  await renewProject(join(root, 'ios'), 'one', () => assert.fail('The other phone keeps its project.'));
});

test("a native project depends on the values of its keys, but not on this machine's address", async (t) => {
  const before = { ...process.env };
  t.after(() => void (process.env = before));
  const sourcesWith = async (settings: Record<string, string>) => {
    // Starts from the saved environment each time, so that a key set for one call doesn't reach
    // the next.
    process.env = { ...before, ...settings };
    return nativeSources('android');
  };
  const here = await sourcesWith({ MAIN_API_URL: 'http://10.0.0.1/api', QUOREL_WEB_URL: 'http://10.0.0.1' });
  const elsewhere = await sourcesWith({
    MAIN_API_URL: 'http://10.0.0.2/api',
    QUOREL_WEB_URL: 'http://10.0.0.2',
  });
  assert.equal(elsewhere, here);
  const others = [
    await sourcesWith({ BUGSNAG_API_KEY: 'one' }),
    await sourcesWith({ BUGSNAG_API_KEY: 'another' }),
    await sourcesWith({ KARTE_APP_KEY: 'one' }),
  ];
  // Where the environment sets neither key, the four differ as [null,null], ["one",null],
  // ["another",null] and [null,"one"]: the same value under another key counts as a change.
  assert.equal(new Set([here, ...others]).size, 4);
});

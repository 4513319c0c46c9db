/*
 * Checks how settings are read from a plain object in place of the real environment: what is
 * normalised, what is left empty and what is refused.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { readBuildSettings, readNativeSettings } from './build-settings.ts';

test('an address keeps its path and loses its final slash; what is missing is empty', () => {
  const settings = readBuildSettings({ MAIN_API_URL: 'https://service.example/api/', ADJUST_KEY: 'key' });
  assert.equal(settings.MAIN_API_URL, 'https://service.example/api');
  assert.equal(settings.ADJUST_KEY, 'key');
  assert.equal(settings.QUOREL_WEB_URL, '');
});

// In turn: no scheme, a scheme other than http or https, no host, and a space in the host.
for (const address of ['service.example', 'ftp://service.example', 'https://', 'https://a b']) {
  test(`"${address}" is refused by name`, () => {
    assert.throws(
      () => readBuildSettings({ WEB_SOCKET_API_URL: address }),
      new RegExp(`WEB_SOCKET_API_URL is "${address}"`),
    );
  });
}

test('no file is taken from the folder that is generated anew', () => {
  const read = (GOOGLE_SERVICES_FILE: string) =>
    readNativeSettings({ GOOGLE_SERVICES_FILE }).GOOGLE_SERVICES_FILE;
  for (const path of [
    'android/app/google-services.json',
    './android/x.json',
    `${process.cwd()}/android/x.json`,
  ])
    assert.throws(() => read(path), /android\/ is generated anew/);
  // These resolve outside android/. The last one passes because the comparison includes the
  // separator after the folder's name.
  for (const path of ['keys/google-services.json', '../android/x.json', 'android-keys/x.json'])
    assert.equal(read(path), path);
});

import assert from 'node:assert/strict';
import { test } from 'node:test';

import { readBuildSettings } from './build-settings.ts';

test('an address keeps its path and loses its final slash; what is missing is empty', () => {
  const settings = readBuildSettings({ MAIN_API_URL: 'https://service.example/api/', ADJUST_KEY: 'key' });
  assert.equal(settings.MAIN_API_URL, 'https://service.example/api');
  assert.equal(settings.ADJUST_KEY, 'key');
  assert.equal(settings.QUOREL_WEB_URL, '');
});

for (const address of ['service.example', 'ftp://service.example', 'https://', 'https://a b']) {
  test(`"${address}" is refused by name`, () => {
    assert.throws(
      () => readBuildSettings({ WEB_SOCKET_API_URL: address }),
      new RegExp(`WEB_SOCKET_API_URL is "${address}"`),
    );
  });
}

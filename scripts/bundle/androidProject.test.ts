/*
 * Feeds short hand-written manifests to two checks that read a manifest as text, so neither test
 * needs a generated project. The lists of faults are compared whole: one fault too many fails a
 * test just as a lost one does.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { iconsWithoutLinks } from './androidProject.ts';
import { permissionFaults } from './permissions.ts';

test('a launcher icon is named with each link that only another one opens', () => {
  const icon = (kind: string, name: string, ...links: string[]) => `
    <${kind} android:enabled="true" android:name="${name}">
      <category android:name="android.intent.category.LAUNCHER"/>
      ${links.map((link) => `<data android:scheme="${link}"/>`).join('\n')}
    </${kind}>`;
  // Together the icons open client and https. Both .Main and .Box know the two, in either order,
  // and .Letter lacks client. The self-closing .Other must not be taken for the start of the
  // activity after it.
  const manifest = `
    <activity android:name=".Other"/>
    ${icon('activity', '.Main', 'client', 'https')}
    ${icon('activity-alias', '.Letter', 'https')}
    ${icon('activity-alias', '.Box', 'https', 'client')}`;
  assert.deepEqual(iconsWithoutLinks(manifest), [
    'The icon .Letter doesn\'t open <data android:scheme="client"/>',
  ]);
});

test('a permission that the store holds back is named unless it is for old phones or refused', () => {
  const permission = (name: string, more = '') =>
    `<uses-permission\n android:name="android.permission.${name}"${more} />`;
  // CAMERA isn't held back, the images have a highest version, the storage is removed by its node
  // and QUERY_ALL_PACKAGES is on the refused list, which leaves the videos.
  const manifest = [
    permission('CAMERA'),
    permission('READ_MEDIA_VIDEO'),
    permission('READ_MEDIA_IMAGES', ' android:maxSdkVersion="33"'),
    permission('MANAGE_EXTERNAL_STORAGE', ' tools:node="remove"'),
    permission('QUERY_ALL_PACKAGES'),
  ].join('\n');
  assert.deepEqual(permissionFaults(manifest, ['QUERY_ALL_PACKAGES']), [
    'asks for READ_MEDIA_VIDEO, which the store holds back',
  ]);
});

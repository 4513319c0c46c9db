import assert from 'node:assert/strict';
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';

import { buildClient } from './lib/client.ts';
import { root } from './lib/project.ts';

/** What no visitor needs before the first screen is there. */
const late = [
  'zod',
  'axios',
  'socket.io-client',
  'react-hook-form',
  '@shopify/flash-list',
  'react-native-gesture-handler',
  'react-native-keyboard-controller',
  'react-native-reanimated',
  'react-native-svg',
];

interface SourceMap {
  sections: { map: { sources: string[] } }[];
}

/** Every unit of ours and of packages that the browser downloads before it can show anything. */
function unitsOf(client: string): string[] {
  const page = readFileSync(join(client, 'index.html'), 'utf8');
  return [...page.matchAll(/<script src="([^"]+)"/g)].flatMap(([, script]) => {
    const map = JSON.parse(readFileSync(join(client, `${script}.map`), 'utf8')) as SourceMap;
    return map.sections.flatMap(({ map: { sources } }) => sources);
  });
}

/** The units of ours that ask for a package. */
const askingFor = (name: string, units: string[]) =>
  units
    .filter((unit) => unit.startsWith('/src/'))
    .filter((unit) =>
      new RegExp(`^(?:import|export)\\s(?!type\\b)[^;]*?['"]${name}['"]`, 'm').test(
        readFileSync(join(root, unit), 'utf8'),
      ),
    );

test('the first screen comes without what only later ones need', async () => {
  const units = unitsOf(await buildClient());
  assert.ok(units.includes('/src/screens/Welcome/Welcome.tsx'), 'The page holds the first screen.');
  const early = late.filter((name) => units.some((unit) => unit.startsWith(`/node_modules/${name}/`)));
  // If this fails: take constants out of the records that check the service's replies.
  assert.deepEqual(
    early.map((name) => `${name}, asked for by ${askingFor(name, units).join(', ') || 'another package'}`),
    [],
  );
  assert.deepEqual(
    units.filter((unit) => unit.startsWith('/src/localization/dictionaries/')),
    [],
    'The texts come beside it, in one language.',
  );
  const screens = new Set(units.map((unit) => /^\/src\/screens\/\w+/.exec(unit)?.[0]).filter(Boolean));
  assert.deepEqual([...screens], ['/src/screens/Welcome']);
});

test('what comes next needs few files', async () => {
  const client = await buildClient();
  const code = globSync('_expo/static/js/web/*.js', { cwd: client }).map((file) =>
    readFileSync(join(client, file), 'utf8'),
  );
  /** The files that have to be there before a unit can run. */
  const filesOf = (unit: string) => {
    const list = new RegExp(`\\["[^\\]]*/${unit}-[^\\]]*\\]`);
    const [found = '[]'] = code.flatMap((text) => list.exec(text) ?? []);
    return JSON.parse(found) as string[];
  };
  const steps: [step: string, units: string[], most: number][] = [
    ['the login form', ['Login'], 10],
    ['the home', ['rootSaga', 'MainStackNavigator', 'MainBottomTab', 'ManResultTab'], 40],
  ];
  for (const [step, units, most] of steps) {
    const files = units.map(filesOf);
    assert.ok(!files.some(({ length }) => length === 0), `${step} has its own files`);
    const { size } = new Set(files.flat());
    assert.ok(size <= most, `${step} needs ${size} files, at most ${most} are quick on a phone's line`);
  }
});

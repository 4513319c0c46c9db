/*
 * Writes tiny exports to a temporary folder, has joinSmallFiles work on them and checks the names,
 * code, lists and source maps that result. All three tests go through exported, which reads the
 * outcome into memory and deletes the folder. File names carry a hash of their unit, so a changed
 * unit also gets a changed name before anything is joined.
 */
import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';

import { joinSmallFiles } from './smallFiles.ts';

const scripts = '/_expo/static/js/web/';
/**
 * joinSmallFiles knows the end of a late file by this marker, on a line that begins with
 * "(function(){".
 */
const arrival = '(function(){var k="__expo_chunk_completion__";})();';
/**
 * More than the 4000 characters up to which a file counts as small, so the shared unit that holds
 * it stays a file of its own.
 */
const long = 'x'.repeat(5000);

interface SourceMap {
  sections: { offset: { line: number; column: number }; map: { sources: string[] } }[];
}

/** Exports units as the bundler does, each in a file of its own, and joins the small ones. */
function exported(units: Record<string, string>, asks = ['__shared-a', '__shared-long']) {
  const client = mkdtempSync(join(tmpdir(), 'quorel-export-'));
  const folder = join(client, scripts);
  mkdirSync(folder, { recursive: true });
  const add = (name: string, unit: string, end: string) => {
    const file = `${name}-${createHash('md5').update(unit).digest('hex')}.js`;
    const code = `__d(${unit});\n${end}\n//# sourceMappingURL=${scripts}${file}.map\n//# debugId=1`;
    const map = { version: 3, sections: [{ offset: { line: 0, column: 0 }, map: { sources: [name] } }] };
    writeFileSync(join(folder, file), code);
    writeFileSync(join(folder, `${file}.map`), JSON.stringify(map));
    return `${scripts}${file}`;
  };
  const files = new Map(Object.entries(units).map(([name, unit]) => [name, add(name, unit, arrival)]));
  // List 1 names only the units in asks, list 2 all of them in their given order.
  const lists = { 1: asks.map((name) => files.get(name)), 2: [...files.values()] };
  const entry = add('index', JSON.stringify({ paths: lists }), '__r(1);');
  writeFileSync(join(client, 'index.html'), `<script src="${entry}" defer></script>`);
  try {
    joinSmallFiles(client);
    const names = readdirSync(folder).sort();
    const texts = new Map(names.map((name) => [name, readFileSync(join(folder, name), 'utf8')]));
    const page = readFileSync(join(client, 'index.html'), 'utf8');
    return { page, names, texts, scripts: names.filter((name) => name.endsWith('.js')) };
  } finally {
    // Runs also when joining throws, as it does in the last test.
    rmSync(client, { recursive: true });
  }
}

const units = { Login: '1', '__shared-a': '2', '__shared-b': '3', '__shared-long': `"${long}"` };

test('the small files that screens share become one, which everybody asks for', () => {
  const { page, names, texts, scripts: code } = exported(units);
  const [small = '', long = '', login = '', index = ''] = ['__small', '__shared', 'Login', 'index'].map(
    (begin) => code.find((name) => name.startsWith(begin)),
  );
  // Five files went in, four units and the index. The two small shared ones became one, which
  // leaves four.
  assert.equal(code.length, 4);
  assert.deepEqual(names, code.flatMap((name) => [name, `${name}.map`]).sort());
  assert.equal(page, `<script src="${scripts}${index}" defer></script>`);
  const { paths } = JSON.parse(/^__d\((.*)\);$/m.exec(texts.get(index) ?? '')?.[1] ?? '') as {
    paths: Record<string, string[]>;
  };
  assert.deepEqual(
    paths[1],
    [small, long].map((name) => scripts + name),
  );
  // The list held Login, a, b and the long one. Both a and b turn into the joined file, which is
  // then named once.
  assert.deepEqual(
    paths[2],
    [login, small, long].map((name) => scripts + name),
  );

  const lines = texts.get(small)?.split('\n') ?? [];
  // The arrival line stands once, though both parts brought their own, and their debugId lines are
  // gone.
  assert.deepEqual(lines, ['__d(2);', '__d(3);', arrival, `//# sourceMappingURL=${scripts}${small}.map`]);
  const { sections } = JSON.parse(texts.get(`${small}.map`) ?? '') as SourceMap;
  assert.deepEqual(
    sections.map(({ offset, map }) => [map.sources[0], offset.line]),
    [
      ['__shared-a', 0],
      ['__shared-b', 1],
    ],
  );
});

test('a file that changes gets another name, and so does whoever names it', () => {
  const [before, after] = [exported(units), exported({ ...units, '__shared-b': '4' })];
  const same = before.scripts.filter((name) => after.scripts.includes(name));
  // Only b has changed, but the joined file's name is a hash over its units, and the index is
  // renamed with it because it lists that file. The other two keep their names, so browsers can
  // keep them.
  assert.deepEqual(
    same.map((name) => name.split('-')[0]),
    ['Login', '__shared'],
  );
});

test('an export that has nothing to join is refused', () => {
  // The only shared unit is too long to join, so no list names a joined file.
  assert.throws(() => exported({ Login: '1', '__shared-long': `"${long}"` }, ['Login']), /can’t be joined/);
});

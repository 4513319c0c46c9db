import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { Advice } from './project.ts';

/** Up to this many characters, asking for a file takes a phone longer than receiving it. */
const small = 4000;

const scripts = '/_expo/static/js/web/';
/** Wherever the page or the code names a file. */
const mentions = /(?<=\/_expo\/static\/js\/web\/)[^"\s]+?\.js\b/g;
/** The files that have to be there before a unit that is loaded late can run. */
const lists = /\["\/_expo\/static\/js\/web\/[^\]]+\]/g;
/** The end of a file that is loaded late: it says that it has arrived, and where its source map is. */
const ending = /(?<=\n)(\(function\(\)\{[^\n]*__expo_chunk_completion__[^\n]*)(?:\n\/\/#[^\n]*)*\s*$/;

interface SourceMap {
  sections: { offset: { line: number; column: number } }[];
}

interface Part {
  name: string;
  /** Whole lines. */
  units: string;
  arrival: string;
}

function partOf([name, code]: [string, string]): Part[] {
  const end = name.startsWith('__shared-') && code.length <= small ? ending.exec(code) : undefined;
  return end?.[1] ? [{ name, units: code.slice(0, end.index), arrival: end[1] }] : [];
}

/** The source map of parts that follow each other. */
function joinMaps(parts: Part[], mapOf: (name: string) => string): string {
  let line = 0;
  const sections = parts.flatMap(({ name, units }) => {
    const begin = line;
    line += units.split('\n').length - 1;
    return (JSON.parse(mapOf(name)) as SourceMap).sections.map(({ offset, ...rest }) => ({
      offset: { ...offset, line: begin + offset.line },
      ...rest,
    }));
  });
  return JSON.stringify({ version: 3, sections });
}

const hashOf = (...texts: string[]) => createHash('md5').update(texts.join('\n')).digest('hex');

/**
 * The bundler gives whatever the same screens share a file of its own: hundreds, most of them a few lines long. All
 * small ones become one, and whoever asked for some of them asks for that one.
 */
export function joinSmallFiles(client: string): void {
  const folder = join(client, scripts);
  const read = (name: string) => readFileSync(join(folder, name), 'utf8');
  const files = readdirSync(folder).sort();
  const code = new Map(files.filter((name) => name.endsWith('.js')).map((name) => [name, read(name)]));
  const parts = [...code].flatMap(partOf);
  const askers = [...code].filter(([, text]) => text.match(lists)).map(([name]) => name);

  // Browsers keep a file for as long as its name stays. The bundler's names change with all that a file leads to; these
  // change with the joined file, too, and with the way in which it is made.
  const units = parts.map((part) => part.units).join('');
  const joined = `__small-${hashOf(units, readFileSync(import.meta.filename, 'utf8'))}.js`;
  const newNames = new Map([
    ...askers.map((name) => [name, name.replace(/\w+\.js$/, `${hashOf(name, joined)}.js`)] as const),
    ...parts.map(({ name }) => [name, joined] as const),
  ]);
  // Each list stands at the end of its line, behind all that a source map tells of.
  const renewed = (text: string) =>
    text
      .replaceAll(mentions, (name) => newNames.get(name) ?? name)
      .replaceAll(lists, (list) => JSON.stringify([...new Set(JSON.parse(list) as string[])]));

  const hasMaps = files.includes(`${parts[0]?.name}.map`);
  const mapLine = hasMaps ? `\n//# sourceMappingURL=${scripts}${joined}.map` : '';
  const page = renewed(readFileSync(join(client, 'index.html'), 'utf8'));
  const others = [...code].filter(([name]) => newNames.get(name) !== joined);
  const next = new Map(others.map(([name, text]) => [newNames.get(name) ?? name, renewed(text)]));
  const isAskedFor = [...next.values()].some((text) => text.includes(joined));
  next.set(joined, renewed(units) + parts[0]?.arrival + mapLine);
  const named = [page, ...next.values()].flatMap((text) => text.match(mentions) ?? []);
  if (!isAskedFor || !named.every((name) => next.has(name))) {
    throw new Advice(
      'The small files of the browser’s code can’t be joined any more: see scripts/lib/smallFiles.ts.',
    );
  }

  if (hasMaps) {
    const map = joinMaps(parts, (name) => read(`${name}.map`));
    for (const [name, newName] of newNames)
      renameSync(join(folder, `${name}.map`), join(folder, `${newName}.map`));
    writeFileSync(join(folder, `${joined}.map`), map);
  }
  for (const name of newNames.keys()) rmSync(join(folder, name));
  for (const name of new Set(newNames.values())) writeFileSync(join(folder, name), next.get(name) ?? '');
  writeFileSync(join(client, 'index.html'), page);
}

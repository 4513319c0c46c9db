import { existsSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';

const source = join(__dirname, '..');
/** Imports and re-exports that remain at run time, but not import(), which loads a file of its own. */
const imports = /^(?:import|export)\s(?!type\b)(?:[^;'"]*?\sfrom\s)?['"]([^'"]+)['"]/gm;
const endings = ['.web.tsx', '.web.ts', '.tsx', '.ts'];

function fileOf(name: string, from: string): string | undefined {
  const path = name.startsWith('@/') ? join(source, name.slice(2)) : join(dirname(from), name);
  return endings.map((ending) => path + ending).find(existsSync);
}

/** Whatever the browser downloads before it can show anything, each with the unit that asks for it. */
function firstLoad(): Map<string, string> {
  const found = new Map([[join(source, 'app/Root.tsx'), '']]);
  for (const [file] of found) {
    if (!file.startsWith(source)) continue;
    for (const [, name = ''] of readFileSync(file, 'utf8').matchAll(imports)) {
      const unit = /^(@\/|\.)/.test(name) ? fileOf(name, file) : name;
      if (unit && !found.has(unit)) found.set(unit, relative(source, file));
    }
  }
  return found;
}

it('leaves to later what the first screen has no use for', () => {
  const units = firstLoad();
  expect(units.size).toBeGreaterThan(150);
  const late = ['zod', 'axios', 'socket.io-client', 'react-hook-form', '@shopify/flash-list'];
  // If this fails: take constants out of the records that check the service's replies.
  expect(late.flatMap((name) => (units.has(name) ? `${name}, asked for by ${units.get(name)}` : []))).toEqual(
    [],
  );
});

import { cpSync, mkdirSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { root } from './project.ts';

/** What Expo's tools need to work in a folder. */
const configuration = [
  'package.json',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'tsconfig.json',
  'plugins',
  'scripts/package.json',
  'scripts/build-settings.ts',
  'src/theme',
  'assets/app',
];

/** Works in a copy of the project that has its configuration and packages but none of its code. */
export async function inCopy<Result>(work: (folder: string) => Promise<Result>): Promise<Result> {
  const copy = mkdtempSync(join(tmpdir(), 'quorel-'));
  try {
    for (const part of configuration) {
      mkdirSync(join(copy, part, '..'), { recursive: true });
      cpSync(join(root, part), join(copy, part), { recursive: true });
    }
    symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'), 'junction');
    return await work(copy);
  } finally {
    rmSync(copy, { recursive: true, force: true });
  }
}

import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
} from 'node:fs';
import { join } from 'node:path';

import { run } from './processes.ts';
import { Advice, quietExpo, readSettings, root } from './project.ts';

const sources = [
  'src',
  'assets',
  'public',
  'plugins',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'tsconfig.json',
  'package-lock.json',
  'scripts/build-settings.ts',
];

const builds = join(root, '.cache/client');
const hourInMs = 60 * 60 * 1000;

function* filesIn(path: string): Generator<string> {
  const file = statSync(join(root, path), { throwIfNoEntry: false });
  if (file?.isFile()) yield path;
  if (!file?.isDirectory()) return;
  for (const name of readdirSync(join(root, path)).sort()) yield* filesIn(`${path}/${name}`);
}

function fingerprint(settings: object): string {
  const hash = createHash('sha256').update(JSON.stringify(settings));
  for (const source of sources) {
    for (const file of filesIn(source)) {
      if (/\.test\.tsx?$/.test(file)) continue;
      hash.update(`\n${file}\n`).update(readFileSync(join(root, file)));
    }
  }
  return hash.digest('hex').slice(0, 16);
}

/** Keeps the newest few, and whatever a command that runs now may still deliver. */
function dropOldBuilds(): void {
  const ages = readdirSync(builds)
    .map((name) => ({ path: join(builds, name), time: statSync(join(builds, name)).mtimeMs }))
    .sort((one, other) => other.time - one.time);
  for (const { path, time } of ages.slice(5)) {
    if (time < Date.now() - hourInMs) rmSync(path, { recursive: true, force: true });
  }
}

/**
 * The browser client as a folder of files, exported only when its sources have changed since. Each state
 * of the sources has a folder of its own, so that a running service never loses the files it serves.
 */
export async function buildClient(): Promise<string> {
  const settings = readSettings();
  const folder = join(builds, fingerprint(settings));
  if (existsSync(join(folder, 'index.html'))) {
    utimesSync(folder, new Date(), new Date());
    return folder;
  }
  mkdirSync(builds, { recursive: true });
  dropOldBuilds();
  const unfinished = `${folder}.${process.pid}`;
  const { code, output } = await run('expo', ['export', '--platform', 'web', '--output-dir', unfinished], {
    ...quietExpo,
    NODE_ENV: 'production',
    EXPO_PUBLIC_STRICT: 'true',
  });
  if (code !== 0 || !existsSync(join(unfinished, 'index.html'))) {
    rmSync(unfinished, { recursive: true, force: true });
    throw new Advice(`The browser client could not be built:\n${output}`);
  }
  try {
    renameSync(unfinished, folder);
  } catch {
    // Another command has just finished the same build.
    rmSync(unfinished, { recursive: true, force: true });
  }
  return folder;
}

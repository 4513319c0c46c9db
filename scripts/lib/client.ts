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
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';

import { nameTexts } from './page.ts';
import { run } from './processes.ts';
import { Advice, quietExpo, readSettings, root } from './project.ts';
import { joinSmallFiles } from './smallFiles.ts';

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
  'scripts/lib/client.ts',
  'scripts/lib/page.ts',
  'scripts/lib/smallFiles.ts',
];

const builds = join(root, '.cache/client');
/** Names the process that builds. */
const turn = join(root, '.cache/client.turn');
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

/** Whether the process that holds the turn has ended before it could give it back. */
function isAbandoned(): boolean {
  try {
    process.kill(Number(readFileSync(turn, 'utf8')), 0);
    return false;
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'ESRCH';
  }
}

/** Of several commands that want a build at the same time, one makes it and the others take it over. */
async function holdTurn(): Promise<void> {
  for (;;) {
    try {
      return writeFileSync(turn, String(process.pid), { flag: 'wx' });
    } catch {
      if (isAbandoned()) rmSync(turn, { force: true });
      await setTimeout(100);
    }
  }
}

/**
 * The browser client as a folder of files, exported only when its sources have changed since. Each state
 * of the sources has a folder of its own, so that a running service never loses the files it serves.
 */
export async function buildClient(): Promise<string> {
  const settings = readSettings();
  const folder = join(builds, fingerprint(settings));
  mkdirSync(builds, { recursive: true });
  await holdTurn();
  try {
    if (!existsSync(join(folder, 'index.html'))) await exportClient(folder);
  } finally {
    rmSync(turn, { force: true });
  }
  utimesSync(folder, new Date(), new Date());
  return folder;
}

async function exportClient(folder: string): Promise<void> {
  dropOldBuilds();
  const unfinished = `${folder}.${process.pid}`;
  const { code, output } = await run(
    'expo',
    ['export', '--platform', 'web', '--source-maps', '--output-dir', unfinished],
    { ...quietExpo, NODE_ENV: 'production', EXPO_PUBLIC_STRICT: 'true' },
  );
  if (code !== 0 || !existsSync(join(unfinished, 'index.html'))) {
    rmSync(unfinished, { recursive: true, force: true });
    throw new Advice(`The browser client could not be built:\n${output}`);
  }
  finishExport(unfinished);
  renameSync(unfinished, folder);
}

/** What the bundler has no settings for. */
export function finishExport(client: string): void {
  // The catalogue comes in one piece.
  if (!process.env.STORYBOOK) joinSmallFiles(client);
  nameTexts(client);
}

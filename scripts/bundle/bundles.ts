/*
 * Builds the JavaScript of a release, for the web and for both phone systems, in separate folders
 * under dist. Both ways share an export that throws when it fails and a measurement that prints
 * the size and returns a fault if nothing was written. Between these two, the phones' bundles are
 * started and compiled to bytecode, after which their JavaScript is deleted.
 */
import { globSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { finishExport } from '../lib/client.ts';
import { run } from '../lib/processes.ts';
import { Advice, quietExpo, root } from '../lib/project.ts';
import { missing } from './missing.ts';

/** Exports what a release carries to a folder of `dist/`. */
async function exportTo(folder: string, ...options: string[]): Promise<void> {
  const { code, output } = await run('expo', ['export', '--output-dir', folder, ...options], {
    ...quietExpo,
    NODE_ENV: 'production',
  });
  if (code !== 0) throw new Advice(`The bundles could not be built:\n${output}`);
}

function measure(platform: string, folder: string, ending: string): string[] {
  const bundles = globSync(join(folder, `_expo/static/js/${platform}/**/*.${ending}`));
  // Without a matching file the sum stays 0, which turns into a returned fault and not an
  // exception, so the other checks of the run are still heard.
  const bytes = bundles.reduce((sum, file) => sum + statSync(file).size, 0);
  console.log(`${platform.padEnd(8)} ${(bytes / 1024 / 1024).toFixed(1)} MB in ${bundles.length} files`);
  return missing({ [`a bundle for ${platform}`]: bytes > 0 });
}

export async function exportWebsite(): Promise<string[]> {
  const folder = join(root, 'dist/web');
  await exportTo(folder, '--platform', 'web');
  finishExport(folder);
  return measure('web', folder, 'js');
}

/**
 * A system that isn't listed here gets the Linux compiler.
 */
const programs: Partial<Record<NodeJS.Platform, string>> = { darwin: 'osx-bin', win32: 'win64-bin' };
const hermes = join(
  root,
  'node_modules/hermes-compiler/hermesc',
  programs[process.platform] ?? 'linux64-bin',
  'hermesc',
);

/** Has a phone's bundle compiled by its engine's compiler, as the native builds do. */
async function compile(bundle: string): Promise<void> {
  const { code, output } = await run(hermes, [
    '-O',
    '-w',
    '-emit-binary',
    '-out',
    bundle.replace(/js$/, 'hbc'),
    bundle,
  ]);
  if (code !== 0) throw new Advice(`Hermes could not compile ${bundle}:\n${output}`);
}

/** Exports what phones run as JavaScript, starts it on both systems while it can still be read, and compiles it. */
export async function exportPhones(): Promise<string[]> {
  const folder = join(root, 'dist/phones');
  // The trial start needs JavaScript, so the export leaves out the bytecode, which compile makes
  // afterwards.
  const forStart = ['--no-bytecode', '--no-minify', '--source-maps', 'external'];
  await exportTo(folder, '--platform', 'android', '--platform', 'ios', ...forStart);

  const bundles = globSync(join(folder, '_expo/static/js/*/*.js'));
  // A start hands back its outcome whatever its exit code. A compilation yields undefined, or
  // rejects and so ends the whole export.
  const started = await Promise.all(
    bundles.flatMap((bundle) => [run('node', ['scripts/phoneRun/main.ts', bundle]), compile(bundle)]),
  );
  // This has to wait for the starts and compilations above, which are given these very files. The
  // .hbc files stay.
  for (const bundle of bundles) for (const file of [bundle, `${bundle}.map`]) rmSync(file);
  const list = join(folder, 'metadata.json');
  // The export listed its bundles as JavaScript. An entry that ends in main.js" now ends in
  // main.hbc", so the list names files that still exist.
  writeFileSync(list, readFileSync(list, 'utf8').replace(/\.js"/g, '.hbc"'));

  // The undefined results of the compilations are skipped here; only a start with a code other
  // than 0 adds its output.
  const faults = started.flatMap((outcome) =>
    outcome && outcome.code !== 0 ? [outcome.output.trimEnd()] : [],
  );
  return [...faults, ...['android', 'ios'].flatMap((platform) => measure(platform, folder, 'hbc'))];
}

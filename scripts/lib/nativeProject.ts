import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';

import { createFingerprintAsync, SourceSkips } from 'expo/fingerprint';

import { Advice, root } from './project.ts';

export type Platform = 'android' | 'ios';

/**
 * Stands for all that a native project is generated from, under the settings of this process. It is more than updates
 * over the air ask for (`fingerprint.config.js`): a project also holds the client's version, keys and pictures.
 */
export async function nativeSources(platform: Platform): Promise<string> {
  const keys = [process.env.BUGSNAG_API_KEY, process.env.KARTE_APP_KEY];
  const { hash, sources } = await createFingerprintAsync(root, {
    platforms: [platform],
    ignorePaths: ['android/**/*', 'ios/**/*'],
    // Not the settings that only the client's code reads: this machine's address is one of them.
    sourceSkips:
      SourceSkips.AutolinkingConfigPaths |
      SourceSkips.ExpoConfigExtraSection |
      SourceSkips.GitIgnore |
      SourceSkips.PackageJsonScriptsAll,
    extraSources: [
      { type: 'contents', id: 'keys', contents: JSON.stringify(keys), reasons: ['keys'] },
      { type: 'dir', filePath: 'assets/app', reasons: ['pictures'] },
    ],
  });
  // Expo only warns of a configuration that it can't read, and goes on without.
  if (!sources.some((source) => source.type === 'contents' && source.id === 'expoConfig'))
    throw new Advice('app.config.ts can\'t be read: "npx expo config" says why.');
  return hash;
}

/**
 * Has the native project in this folder generated, unless the one that stands there was made from the same sources.
 * Expo itself keeps whatever it finds.
 */
export async function renewProject(
  folder: string,
  sources: string,
  generate: () => Promise<void>,
): Promise<void> {
  // It lies within, so that it goes with the project, whoever deletes or replaces that.
  const record = join(folder, '.made-from');
  const madeFrom = existsSync(record) ? readFileSync(record, 'utf8') : undefined;
  if (madeFrom === sources) return;
  if (existsSync(folder)) {
    const reason = madeFrom
      ? 'its settings, plugins or libraries have changed'
      : 'it may be old or incomplete';
    console.log(`Generating ${basename(folder)}/ anew, without what was changed there by hand: ${reason}.`);
  }
  // The record goes first and comes last, since all between may be interrupted.
  rmSync(record, { force: true });
  rmSync(folder, { recursive: true, force: true });
  await generate();
  writeFileSync(record, sources);
}

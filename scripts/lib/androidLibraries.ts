import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { run } from './processes.ts';
import { Advice } from './project.ts';

interface Linked {
  dependencies: Record<string, { platforms: { android?: { sourceDir: string } | null } }>;
}

const readAny = (folder: string, ...names: string[]) => {
  const name = names.find((each) => existsSync(join(folder, each)));
  return name === undefined ? '' : readFileSync(join(folder, name), 'utf8');
};

/** What keeps today's Gradle from building a library, or undefined. */
export function gradleFault(folder: string): string | undefined {
  const script = readAny(folder, 'build.gradle', 'build.gradle.kts').replace(/\/\/.*|\/\*[^]*?\*\//g, '');
  if (/\bjcenter\s*\(/.test(script)) return 'calls jcenter(), which Gradle no longer has';
  // Without one in the script, React Native's own plugin takes the manifest's package.
  const hasNamespace =
    /\bnamespace\b/.test(script) ||
    /<manifest[^>]*\spackage="[^"]/.test(readAny(folder, 'src/main/AndroidManifest.xml'));
  return hasNamespace ? undefined : 'names no namespace';
}

/** The libraries that the Android project would link and can't build. */
export async function unbuildableLibraries(): Promise<string[]> {
  const { code, output } = await run('expo-modules-autolinking', [
    'react-native-config',
    '--platform',
    'android',
    '--json',
  ]);
  if (code !== 0) throw new Advice(`The linked libraries could not be listed:\n${output}`);
  const { dependencies } = JSON.parse(output) as Linked;
  return Object.entries(dependencies).flatMap(([name, { platforms }]) => {
    const fault = platforms.android ? gradleFault(platforms.android.sourceDir) : undefined;
    return fault === undefined ? [] : [`${name} on Android: it ${fault}`];
  });
}

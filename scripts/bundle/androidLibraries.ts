import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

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

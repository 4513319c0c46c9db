import { existsSync, globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const readAny = (folder: string, ...names: string[]) => {
  const name = names.find((each) => existsSync(join(folder, each)));
  return name === undefined ? '' : readFileSync(join(folder, name), 'utf8');
};

const scriptOf = (folder: string) =>
  readAny(folder, 'build.gradle', 'build.gradle.kts').replace(/\/\/.*|\/\*[^]*?\*\//g, '');

export const manifestOf = (folder: string) => readAny(folder, 'src/main/AndroidManifest.xml');

/** What keeps today's Gradle from building a library. */
export function gradleFaults(folder: string): string[] {
  const script = scriptOf(folder);
  // Without one in the script, React Native's own plugin takes the manifest's package.
  const hasNamespace =
    /\bnamespace\b/.test(script) || /<manifest[^>]*\spackage="[^"]/.test(manifestOf(folder));
  return [
    ...(/\bjcenter\s*\(/.test(script) ? ['calls jcenter(), which Gradle no longer has'] : []),
    ...(hasNamespace ? [] : ['names no namespace']),
  ];
}

/** Files of rules for a release that the library's script names and that aren't there. */
export const missingRules = (folder: string): string[] =>
  [...scriptOf(folder).matchAll(/proguardFiles?\b.*/gi)]
    .flatMap(([line]) => [
      ...line.replace(/getDefaultProguardFile\([^)]*\)/g, '').matchAll(/['"]([^'"]+)['"]/g),
    ])
    .flatMap(([, file = '']) =>
      existsSync(join(folder, file)) ? [] : [`names ${file}, which it doesn't bring`],
    );

const notCompiled = /(^|\/)(node_modules|build|test|androidTest|oldarch|paper)(\/|$)/;

/** Names what a library imports from React Native that isn't there; views' own classes are made while it is built. */
export function lostClasses(folder: string, classes: ReadonlySet<string>): string[] {
  const sources = globSync('src/**/*.{java,kt}', { cwd: folder, exclude: (path) => notCompiled.test(path) });
  return sources.flatMap((path) =>
    [
      ...readFileSync(join(folder, path), 'utf8').matchAll(
        /^import (com\.facebook\.react\.(?:[a-z.]+\.)?[A-Z]\w+)/gm,
      ),
    ]
      .map(([, name = '']) => name)
      .filter((name) => !classes.has(name) && !name.includes('.viewmanagers.'))
      .map((name) => `imports ${name} in ${path}, which React Native doesn't have`),
  );
}

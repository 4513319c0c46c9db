import { globSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';

import { root } from '../lib/project.ts';

const sources = join(root, 'node_modules/react-native');

/** The names of the headers that React Native brings for iPhones. */
export const headersOfReactNative = (): Set<string> =>
  new Set(globSync('**/*.h', { cwd: sources }).map((path) => basename(path)));

/** The full names of the classes that React Native brings for Android. */
export function classesOfReactNative(): Set<string> {
  const classes = new Set<string>();
  for (const path of globSync('ReactAndroid/src/main/**/*.{java,kt}', { cwd: sources })) {
    const source = readFileSync(join(sources, path), 'utf8');
    const [, home] = /^package ([\w.]+)/m.exec(source) ?? [];
    for (const [, name] of source.matchAll(/\b(?:class|interface|object|typealias) (\w+)/g))
      classes.add(`${home}.${name}`);
  }
  return classes;
}

import { globSync, readFileSync } from 'node:fs';
import { dirname, join, parse } from 'node:path';

import { linked } from '../bundle/libraries.ts';
import { root } from '../lib/project.ts';
import { type Members, membersIn } from './declarations.ts';
import { membersOfSpec } from './specs.ts';

export type Platform = 'android' | 'ios';

/** What the native side of a build offers by name. */
export interface Native {
  /** Undefined where there is no such module. */
  membersOf: (module: string) => Members | undefined;
  hasView: (name: string) => boolean;
}

const packages = join(root, 'node_modules');
const librarySources = '{android,ios,apple,common,cpp,Common}/**/*.{kt,java,swift,m,mm,h,cpp}';
const toolkitSources = {
  android: '{ReactAndroid/src/main,ReactCommon}/**/*.{kt,java,h,cpp}',
  ios: '{React,ReactApple,ReactCommon,Libraries}/**/*.{m,mm,h,cpp}',
};
/** Files of the other system. */
const foreign = { android: /\/ios\/|IOS\.\w+$/, ios: /\/android\/|Android\.\w+$/ };

/**
 * Reads what the native side offers from the sources that would be compiled into the build, so that nobody has to
 * keep a list of it.
 */
export async function readNativeSources(platform: Platform): Promise<Native> {
  const names = new Set((await linked(platform)).map(({ name }) => name));
  const libraries = [...names].map((name) => join(packages, name));
  const toolkit = join(packages, 'react-native');
  const find = (...patterns: string[]) =>
    patterns
      .flatMap((pattern) => globSync(pattern))
      .filter((file) => !foreign[platform].test(file.slice(packages.length)))
      .map((file) => ({ file, code: readFileSync(file, 'utf8') }));
  const native = find(
    join(toolkit, toolkitSources[platform]),
    ...libraries.map((folder) => join(folder, librarySources)),
  );
  const offering = native.filter(({ code }) =>
    /\bModuleDefinition\b|@JS\b|@ReactMethod|RCT_EXPORT_MODULE/.test(code),
  );

  // A spec is only a promise: it counts where native code of this system keeps it.
  const kept = new Set(native.flatMap(({ code }) => code.match(/\bNative\w+?(?=(Cxx)?Spec\b)/g) ?? []));
  const specs = new Map(
    find(...[toolkit, ...libraries].map((folder) => join(folder, '{src,Libraries}/**/Native*.{js,ts}')))
      .filter(({ file }) => kept.has(parse(file).name))
      .map(({ file, code }) => [
        /TurboModuleRegistry\s*\.get\w*<\w+>\(\s*['"](\w+)['"]/.exec(code)?.[1],
        file,
      ]),
  );

  return {
    membersOf(module) {
      const spec = specs.get(module);
      if (spec) return membersOfSpec(spec, platform);
      const named = new RegExp(
        `(Name\\(|ExpoModule\\([^)]*|=|return) ?"${module}"|RCT_EXPORT_MODULE\\(${module}\\)|@implementation (RCT)?${module}\\b`,
      );
      const found = offering.find(({ code }) => named.test(code));
      // Classes may have files of their own, beside the module's.
      const beside = offering.filter(({ file }) => dirname(file) === dirname(found?.file ?? ''));
      return found && new Map(beside.flatMap(({ code }) => [...membersIn(code)]));
    },
    // React Native's own views, and Expo's, are called a little differently there.
    hasView: (name) =>
      name
        .replace(/^(RCT|ViewManagerAdapter_)/, '')
        .split('_')
        .every((word) => native.some(({ code }) => code.includes(word))),
  };
}

/*
 * Asks Expo's autolinking tool which libraries each native project links, then examines their
 * folders with the checks for that platform. The client's own manifest takes part as well: its
 * services must come from some library, and the permissions it refuses are forgiven in the
 * libraries. Faults come back as sentences that begin with the library and platform, or with the
 * Android project.
 */
import { join } from 'node:path';

import { ask } from '../lib/processes.ts';
import { gradleFaults, lostClasses, manifestOf, missingRules } from './androidLibraries.ts';
import { lostHeaders } from './iosLibraries.ts';
import type { Generated } from './nativeProjects.ts';
import { permissionFaults, permissionsIn } from './permissions.ts';
import { classesOfReactNative, headersOfReactNative } from './reactNative.ts';
import { serviceFaults } from './services.ts';

/** What keeps the libraries that the native projects link from being compiled with them. */
export async function libraryFaults({ read }: Generated): Promise<string[]> {
  const [forAndroid, forPhones] = await Promise.all([linked('android'), linked('ios')]);
  // With this setting, Gradle does without rules that a library names and doesn't bring.
  const doesWithoutRules = read('android/gradle.properties').includes(
    'android.proguard.failOnMissingFiles=false',
  );
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  // If a library asks for READ_MEDIA_VIDEO and the client's manifest has that entry with
  // tools:node="remove", the library isn't blamed for it.
  const { refused } = permissionsIn(manifest);
  // These are needed together, since a service of the client may come from any linked library.
  const manifests = forAndroid.map(({ folder }) => manifestOf(folder));
  // Both sets are gathered once, before the loops, because each takes a search through React
  // Native's whole folder of sources.
  const classes = classesOfReactNative();
  const headers = headersOfReactNative();
  return [
    ...serviceFaults(manifest, manifests).map((fault) => `The Android project ${fault}`),
    ...forAndroid.flatMap(({ name, folder }) =>
      [
        ...gradleFaults(folder),
        ...(doesWithoutRules ? [] : missingRules(folder)),
        ...lostClasses(folder, classes),
        ...permissionFaults(manifestOf(folder), refused),
      ].map((fault) => `${name} on Android: it ${fault}`),
    ),
    ...forPhones.flatMap(({ name, folder }) =>
      lostHeaders(folder, headers).map((fault) => `${name} on iPhones: ${fault}`),
    ),
  ];
}

export interface Library {
  name: string;
  folder: string;
}

/**
 * A platform may be null or absent for a dependency; linked treats both alike and adds no folder.
 */
interface Community {
  dependencies: Record<
    string,
    { platforms: { android?: { sourceDir: string } | null; ios?: { podspecPath: string } | null } }
  >;
}

interface OfExpo {
  modules: { packageName: string; projects?: { sourceDir: string }[]; pods?: { podspecDir: string }[] }[];
}

/** The libraries whose sources are compiled with a native project. */
export async function linked(platform: 'android' | 'ios'): Promise<Library[]> {
  // The tool answers in two shapes: one keyed by dependency, the other a list of modules. Both are
  // brought to the same pairs of name and folder below.
  const [{ dependencies }, { modules }] = await Promise.all([
    list<Community>('react-native-config', platform),
    list<OfExpo>('resolve', platform),
  ]);
  // The path of a podspec is that of a file, so joining it with .. gives its folder:
  // /a/b/c.podspec becomes /a/b. A module with several projects or pods appears once for each,
  // under the same name.
  return [
    ...Object.entries(dependencies).flatMap(
      ([
        name,
        {
          platforms: { android, ios },
        },
      ]) => [
        ...(android ? [{ name, folder: android.sourceDir }] : []),
        ...(ios ? [{ name, folder: join(ios.podspecPath, '..') }] : []),
      ],
    ),
    ...modules.flatMap(({ packageName: name, projects = [], pods = [] }) => [
      ...projects.map(({ sourceDir }) => ({ name, folder: sourceDir })),
      ...pods.map(({ podspecDir }) => ({ name, folder: podspecDir })),
    ]),
  ];
}

/**
 * The type is only asserted: output that isn't JSON rejects here, but a changed shape would show
 * up later, in linked.
 */
const list = async <Answer>(command: string, platform: string) =>
  JSON.parse(await ask('expo-modules-autolinking', [command, '--platform', platform, '--json'])) as Answer;

import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

import { type ConfigPlugin, withDangerousMod, withGradleProperties } from 'expo/config-plugins';

const gradleSettings = {
  // Some name a file of shrinking rules that they don't bring.
  'android.proguard.failOnMissingFiles': 'false',
  // The parts of the call engine share a namespace.
  'android.uniquePackageNames': 'false',
  // Call engine and advertising refer to classes that nobody brings, at which shrinking stops.
  'android.enableMinifyInReleaseBuilds': 'false',
  // A release with all of them may need more than the template allows.
  'org.gradle.jvmargs': '-Xmx4096m -XX:MaxMetaspaceSize=1024m',
};

interface OldLine {
  library: string;
  file: string;
  line: string;
  becomes: string;
}

const oldLines: OldLine[] = [
  {
    library: 'react-native-applovin-max',
    file: 'ios/AppLovinMAXNativeAdView.mm',
    line: '#import <React/RCTImageView.h>',
    // Nothing in the file uses it.
    becomes: '// Taken out, since React Native no longer has it: import <React/RCTImageView.h>',
  },
  {
    library: 'react-native-applovin-max',
    file: 'ios/AppLovinMAXAdView.mm',
    // React Native's generator registers only views that it finds in the other form.
    line: 'return [AppLovinMAXAdView class];',
    becomes: 'return AppLovinMAXAdView.class;',
  },
  {
    library: 'react-native-agora',
    file: 'ios/AgoraRtcSurfaceViewManager.mm',
    // React Native comes compiled, with its headers in angle brackets only.
    line: '#import "RCTBridge.h"',
    becomes: '#import <React/RCTBridge.h>',
  },
];

/** Lets today's tools build libraries that were made for older ones. */
export const withOldLibraries: ConfigPlugin = (config) => {
  const gone = oldLines.filter((line) => !mend(line));
  // Only whoever generates the iPhone project is held up: everybody else can do without them.
  if (gone.length > 0)
    config = withDangerousMod(config, [
      'ios',
      () => {
        const places = gone.map(({ library, file, line }) => `${library} no longer has "${line}" in ${file}`);
        throw new Error(
          `${places.join('; ')}: see whether plugins/withOldLibraries.ts still has to mend it.`,
        );
      },
    ]);
  return withGradleProperties(config, (mod) => {
    mod.modResults = [
      ...mod.modResults.filter((item) => item.type !== 'property' || !(item.key in gradleSettings)),
      ...Object.entries(gradleSettings).map(([key, value]) => ({ type: 'property' as const, key, value })),
    ];
    return mod;
  });
};

/**
 * Writes the line as it has to be and says whether it stands there so. This happens whenever the configuration is read,
 * not when the project is generated: `npm ci` brings the library back as it was, and the next build may find its project
 * standing there.
 */
export function mend({ library, file, line, becomes }: OldLine, from = import.meta.url): boolean {
  const path = join(createRequire(from).resolve(`${library}/package.json`), '..', file);
  const source = existsSync(path) ? readFileSync(path, 'utf8') : '';
  if (!source.includes(line)) return source.includes(becomes);
  // Another file in its place: the old one may be shared with other copies of the project, or be read meanwhile.
  const mended = `${path}.${process.pid}`;
  writeFileSync(mended, source.replace(line, becomes));
  renameSync(mended, path);
  return true;
}

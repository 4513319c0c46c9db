import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

import { type ConfigPlugin, withDangerousMod, withGradleProperties } from 'expo/config-plugins';

/** Lets today's tools build libraries that were made for older ones. */
export const withOldLibraries: ConfigPlugin = (config) => {
  const isMended = dropImport(advertising);
  // Only whoever generates the iPhone project is held up: everybody else can do without it.
  if (!isMended)
    config = withDangerousMod(config, [
      'ios',
      () => {
        const { library, file, line } = advertising;
        throw new Error(
          `${library} no longer has "${line}" in ${file}: plugins/withOldLibraries.ts needn't take it out.`,
        );
      },
    ]);
  return withGradleProperties(config, (mod) => {
    // Some name a file of shrinking rules that they don't bring.
    const setting = { type: 'property', key: 'android.proguard.failOnMissingFiles', value: 'false' } as const;
    mod.modResults = [
      ...mod.modResults.filter((item) => item.type !== 'property' || item.key !== setting.key),
      setting,
    ];
    return mod;
  });
};

interface LostImport {
  library: string;
  file: string;
  line: string;
}

/** React Native no longer has this header, and nothing in the file uses it. */
const advertising: LostImport = {
  library: 'react-native-applovin-max',
  file: 'ios/AppLovinMAXNativeAdView.mm',
  line: '#import <React/RCTImageView.h>',
};

/**
 * Takes the import out and says whether it is gone by our doing. This happens whenever the configuration is read, not
 * when the project is generated: `npm ci` brings the library back as it was, and the next build may find its project
 * standing there.
 */
export function dropImport({ library, file, line }: LostImport, from = import.meta.url): boolean {
  const path = join(createRequire(from).resolve(`${library}/package.json`), '..', file);
  const source = existsSync(path) ? readFileSync(path, 'utf8') : '';
  const mark = `// Taken out, since React Native no longer has it: ${line.replace('#', '')}`;
  if (source.includes(mark)) return true;
  if (!source.includes(line)) return false;
  // Another file in its place: the old one may be shared with other copies of the project, or be read meanwhile.
  const mended = `${path}.${process.pid}`;
  writeFileSync(mended, source.replace(line, mark));
  renameSync(mended, path);
  return true;
}

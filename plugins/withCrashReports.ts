/*
 * Writes Bugsnag's key and its start call into both generated native projects. Each step wraps the
 * configuration that the step before returned, so a result that isn't handed on would lose its
 * edits.
 */
import { globSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withInfoPlist,
  withMainApplication,
} from 'expo/config-plugins';

import { atLaunch, insertAfter } from './insertAfter.ts';

/**
 * Starts the crash reports with the phone's own part of the client, before any script: the script's part
 * joins them there, and on iOS it would bring the client down if it found nobody.
 */
export const withCrashReports: ConfigPlugin<{ apiKey: string }> = (config, { apiKey }) => {
  // Without a key nothing is registered, and neither project mentions Bugsnag.
  if (!apiKey) return config;
  config = withInfoPlist(config, (mod) => {
    mod.modResults.bugsnag = { apiKey };
    return mod;
  });
  config = withDangerousMod(config, [
    'ios',
    (mod) => {
      // The header's folder bears the name of the app, hence the search. Swift sees the
      // Objective-C library through this header, so the app delegate needs no import of its own.
      const [header] = globSync('*/*-Bridging-Header.h', { cwd: mod.modRequest.platformProjectRoot });
      if (!header) throw new Error('The iOS project has no bridging header for the crash reports.');
      const path = join(mod.modRequest.platformProjectRoot, header);
      const source = readFileSync(path, 'utf8');
      const line = '#import <Bugsnag/Bugsnag.h>';
      // A project that is generated over an existing one already has the line and keeps it once.
      if (!source.includes(line)) writeFileSync(path, `${source.trimEnd()}\n${line}\n`);
      return mod;
    },
  ]);
  config = withAppDelegate(config, (mod) => {
    mod.modResults.contents = insertAfter(mod.modResults.contents, atLaunch, '    Bugsnag.start()');
    return mod;
  });
  config = withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      application,
      'com.bugsnag.android.API_KEY',
      apiKey,
    );
    return mod;
  });
  return withMainApplication(config, (mod) => {
    mod.modResults.contents = insertAfter(
      mod.modResults.contents,
      /super\.onCreate\(\)/,
      '    com.bugsnag.android.Bugsnag.start(this)',
    );
    return mod;
  });
};

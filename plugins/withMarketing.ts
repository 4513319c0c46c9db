import { type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';

import { atLaunch, insertAfter } from './insertAfter.ts';

/** Starts the marketing service with the iOS client: until it has its key, it drops every report. */
export const withMarketing: ConfigPlugin<{ appKey: string }> = (config, { appKey }) => {
  if (!appKey) return config;
  return withAppDelegate(config, (mod) => {
    const source = insertAfter(mod.modResults.contents, /^import React$/m, 'import KarteCore');
    const start = `    KarteApp.setup(appKey: ${JSON.stringify(appKey)})`;
    mod.modResults.contents = insertAfter(source, atLaunch, start);
    return mod;
  });
};

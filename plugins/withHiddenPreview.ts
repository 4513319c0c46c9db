import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

import { insertAfter } from './insertAfter.ts';

/**
 * Keeps what members read out of Android's list of recent apps. The client can't cover it itself: React Native draws
 * nothing any more by the time it hears that the member leaves.
 */
export const withHiddenPreview: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    mod.modResults.contents = insertAfter(
      mod.modResults.contents,
      /super\.onCreate\(.*\)/,
      '    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)',
    );
    return mod;
  });

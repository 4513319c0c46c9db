import { copyFileSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';

import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins';

/** Puts the small icon of Android's notifications where the client asks for it by name: the drawable "quorelicon". */
export const withNotificationIcon: ConfigPlugin<{ picture: string }> = (config, { picture }) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      // 96 pixels are the 24 points of a small icon on the densest screens; the system scales it for others.
      const folder = join(mod.modRequest.platformProjectRoot, 'app/src/main/res/drawable-xxxhdpi');
      mkdirSync(folder, { recursive: true });
      copyFileSync(join(mod.modRequest.projectRoot, picture), join(folder, 'quorelicon.png'));
      return mod;
    },
  ]);

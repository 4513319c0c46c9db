import type * as Icons from 'expo-alternate-app-icons';

import { duringSystemSheet } from '../systemSheet/systemSheet';
import type { SetLauncherIcon } from './contract';

/** iPhones tell the member of the change in a sheet of their own. */
export const setLauncherIcon: SetLauncherIcon = async (name) => {
  // Loaded here, since it fails to load in builds without its native part.
  const { setAlternateAppIcon } = require('expo-alternate-app-icons') as typeof Icons;
  await duringSystemSheet(() => setAlternateAppIcon(name ?? null));
};

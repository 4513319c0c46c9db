import { setAlternateAppIcon } from 'expo-alternate-app-icons';

import { duringSystemSheet } from '../systemSheet/systemSheet';
import type { SetLauncherIcon } from './contract';

/** iPhones tell the member of the change in a sheet of their own. */
export const setLauncherIcon: SetLauncherIcon = async (name) => {
  await duringSystemSheet(() => setAlternateAppIcon(name ?? null));
};

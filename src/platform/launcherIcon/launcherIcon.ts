import type * as Icons from 'expo-alternate-app-icons';
import { Platform } from 'react-native';

import { onAppStateChange } from '../appState/appState';
import { enginesInUse } from '../realTimeEngine/enginesInUse';
import { duringSystemSheet, isSystemSheetOpen } from '../systemSheet/systemSheet';
import type { SetLauncherIcon } from './contract';

/** Ends the wait of an earlier choice. */
let forgetLast = () => {};

/** Android closes a client whose icon changes. So the last choice waits until the member has left, and no call goes on. */
function onceLeft(change: () => void): void {
  forgetLast();
  forgetLast = onAppStateChange((state) => {
    if (state !== 'background' || isSystemSheetOpen() || enginesInUse.size > 0) return;
    forgetLast();
    change();
  });
}

export const setLauncherIcon: SetLauncherIcon = async (name) => {
  // Loaded here, since it fails to load in builds without its native part.
  const { setAlternateAppIcon } = require('expo-alternate-app-icons') as typeof Icons;
  const change = () => setAlternateAppIcon(name ?? null);
  if (Platform.OS === 'android') onceLeft(() => void change().catch(() => undefined));
  // iPhones tell the member of the change in a sheet of their own.
  else await duringSystemSheet(change);
};

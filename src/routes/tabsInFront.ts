import { windowLayers } from '@/platform/hosts/windowLayers';

import { navigationRef } from './navigationRef';
import { RouteName } from './routeName';
import { front } from './ways';

const areInFront = () =>
  navigationRef.isReady() && front().includes(RouteName.BottomTabNavigator) && !windowLayers.areOpen();

/** For what nobody pressed for: any other screen may hold half a sentence, and so may a sheet. */
export function tabsInFront(): Promise<void> {
  return new Promise((resolve) => {
    if (areInFront()) return resolve();
    const look = () => {
      if (!areInFront()) return;
      stops.forEach((stop) => stop());
      resolve();
    };
    const stops = [navigationRef.addListener('state', look), windowLayers.subscribe(look)];
  });
}

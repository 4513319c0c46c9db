import { navigationRef } from './navigationRef';
import { RouteName } from './routeName';
import { front } from './ways';

const areInFront = () => navigationRef.isReady() && front().includes(RouteName.BottomTabNavigator);

/** For what nobody pressed for: any other screen may hold half a sentence. */
export function tabsInFront(): Promise<void> {
  return new Promise((resolve) => {
    if (areInFront()) return resolve();
    const stop = navigationRef.addListener('state', () => {
      if (!areInFront()) return;
      stop();
      resolve();
    });
  });
}

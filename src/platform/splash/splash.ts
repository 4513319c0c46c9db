import * as SplashScreen from 'expo-splash-screen';

import type { HideSplashScreen } from './contract';

// Asked for when the client loads: once the first view is drawn, it is too late.
SplashScreen.preventAutoHideAsync().catch(() => undefined);

export const hideSplashScreen: HideSplashScreen = () => SplashScreen.hide();

import type { HideSplashScreen } from './contract';

/** A browser shows no start picture. */
export const hideSplashScreen: HideSplashScreen = () => undefined;

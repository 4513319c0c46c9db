import { addScreenshotListener, requestPermissionsAsync } from 'expo-screen-capture';
import { Platform } from 'react-native';

import { duringSystemSheet } from '../systemSheet/systemSheet';
import type { OnScreenshot } from './contract';

export const onScreenshot: OnScreenshot = (listener) => {
  const subscription = addScreenshotListener(listener);
  // Up to version 13, Android tells of none without it. Whoever refuses goes on without.
  if (Platform.OS === 'android') duringSystemSheet(requestPermissionsAsync).catch(() => undefined);
  return () => subscription.remove();
};

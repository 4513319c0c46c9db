import type { Tracker as SdkTracker } from '@react-native-karte/core';
import { NativeModules } from 'react-native';

import type { Marketing } from './contract';
import { withoutExtras } from './withoutExtras';

/** Without a key in the native project the service drops what it is given; Android's build lacks its module. */
const tracker = (): typeof SdkTracker | undefined =>
  NativeModules.RNKRTCoreModule
    ? (require('@react-native-karte/core') as { Tracker: typeof SdkTracker }).Tracker
    : undefined;

export const marketing: Marketing = {
  ...withoutExtras,
  view: (name, title) => tracker()?.view(name, title),
  track: (name, values = {}) => tracker()?.track(name, values),
  identify: async (values) => tracker()?.identify(values),
};

import { NativeModules } from 'react-native';

import type { UseIsRecorded } from './contract';

/** Only iPhones tell. */
export const useIsRecorded: UseIsRecorded = NativeModules.IsScreenCapturedIos
  ? (require('react-native-is-screen-captured-ios') as { useIsCaptured: UseIsRecorded }).useIsCaptured
  : () => false;

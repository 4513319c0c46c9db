import { useSyncExternalStore } from 'react';
import { Platform } from 'react-native';
import type * as Sdk from 'react-native-applovin-max';

import { settings } from '../settings/settings';
import type { AdBannerComponent, Ads } from './contract';

const unitId = Platform.OS === 'ios' ? settings.APPLOVEMAX_UNIT_ID_IOS : settings.APPLOVEMAX_UNIT_ID_ANDROID;
const isAvailable = Boolean(settings.APPLOVEMAX_SDK_KEY && unitId);

// Loaded only where it is used: a build without a key doesn't pay for it.
const sdk = () => require('react-native-applovin-max') as typeof Sdk;

let hasStarted = false;
const waiting = new Set<() => void>();

function waitForStart(listener: () => void) {
  waiting.add(listener);
  return () => waiting.delete(listener);
}

export const ads: Ads = {
  isAvailable,
  start() {
    if (settings.APPLOVEMAX_SDK_KEY) {
      sdk()
        .AppLovinMAX.initialize(settings.APPLOVEMAX_SDK_KEY)
        .then(() => {
          hasStarted = true;
          waiting.forEach((listener) => listener());
        })
        .catch(() => undefined);
    }
  },
  async bannerHeight(width) {
    if (!isAvailable) return undefined;
    const height = await sdk()
      .BannerAd.getAdaptiveHeightForWidth(width)
      .catch(() => undefined);
    return height && height > 0 ? Math.floor(height) : undefined;
  },
};

/** A view of the service that is drawn before its start stays empty for good. */
const StartedBanner: AdBannerComponent = ({ onLoaded, onFailed, style }) => {
  if (!useSyncExternalStore(waitForStart, () => hasStarted)) return null;
  const { AdFormat, AdView } = sdk();
  return (
    <AdView
      adUnitId={unitId}
      adFormat={AdFormat.BANNER}
      adaptiveBannerEnabled={false}
      onAdLoaded={onLoaded}
      onAdLoadFailed={onFailed}
      style={style}
    />
  );
};

export const AdBanner: AdBannerComponent = (props) => (isAvailable ? <StartedBanner {...props} /> : null);

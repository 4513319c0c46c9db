import type { AdBannerComponent, Ads } from './contract';

/** The ad service serves phones only. */
export const ads: Ads = {
  isAvailable: false,
  start: () => undefined,
  bannerHeight: async () => undefined,
};

export const AdBanner: AdBannerComponent = () => null;

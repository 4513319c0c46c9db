import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface AdBannerProps {
  onLoaded: () => void;
  onFailed: () => void;
  style?: StyleProp<ViewStyle>;
}

export interface Ads {
  /** Whether this build has a place for ads; without it, nothing is drawn. */
  isAvailable: boolean;
  start(): void;
  /** How high a banner of this width is; undefined when the ad service doesn't say. */
  bannerHeight(width: number): Promise<number | undefined>;
}

export type AdBannerComponent = (props: AdBannerProps) => ReactNode;

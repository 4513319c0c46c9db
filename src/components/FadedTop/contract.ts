import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface FadedTopProps {
  /** Needs a height. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Its content fades out towards the upper edge, over whatever moves behind it. */
export type FadedTopComponent = ComponentType<FadedTopProps>;

/** The share of the height over which it fades. */
export const fadedShare = 0.1;

import type { ImageProps as CachedImageProps } from 'expo-image';
import type { ReactNode } from 'react';
import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';

/** What both the phone's picture view and the browser's can do. */
export interface ImageProps extends Pick<
  CachedImageProps,
  | 'accessibilityLabel'
  | 'accessibilityRole'
  | 'accessible'
  | 'alt'
  | 'blurRadius'
  | 'onError'
  | 'onLayout'
  | 'onLoad'
  | 'pointerEvents'
  | 'testID'
> {
  source?: CachedImageProps['source'] | ImageSourcePropType;
  style?: StyleProp<ImageStyle>;
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center';
  tintColor?: string | null;
  /** Changes when a row is used for somebody else: the last picture is then gone at once. */
  recyclingKey?: string | null;
  /** Milliseconds in which a picture that has arrived appears. */
  transition?: number;
}

export type ImageContract = (props: ImageProps) => ReactNode;

import { Image as CachedImage, type ImageProps as CachedImageProps } from 'expo-image';
import { StyleSheet, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

export interface ImageProps extends Omit<CachedImageProps, 'source' | 'style' | 'contentFit'> {
  source?: CachedImageProps['source'] | ImageSourcePropType;
  style?: StyleProp<ImageStyle>;
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center';
}

const fits = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'none',
  repeat: 'cover',
  none: 'none',
} as const;

/**
 * The one picture view: remote pictures are cached, and a style's `tint-color` and `resize-mode` work on
 * every platform.
 */
export function Image({ source, style, resizeMode, tintColor, ...props }: ImageProps) {
  const { tintColor: tint, resizeMode: fit, ...box } = StyleSheet.flatten(style) ?? {};
  return (
    <CachedImage
      {...props}
      source={source as CachedImageProps['source']}
      contentFit={fits[resizeMode ?? fit ?? 'cover']}
      tintColor={tintColor ?? (typeof tint === 'string' ? tint : undefined)}
      style={box as CachedImageProps['style']}
    />
  );
}

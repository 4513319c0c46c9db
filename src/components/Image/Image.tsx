import { Image as CachedImage, type ImageProps as CachedImageProps } from 'expo-image';
import { StyleSheet } from 'react-native';

import type { ImageContract } from './contract';
import { fits } from './fits';

export type { ImageProps } from './contract';

/**
 * The one picture view: remote pictures are cached, and a style's `tint-color` and `resize-mode` work on
 * every platform.
 */
export const Image = (({ source, style, resizeMode, tintColor, ...props }) => {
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
}) satisfies ImageContract;

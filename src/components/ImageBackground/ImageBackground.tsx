import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType, type ViewProps } from 'react-native';

import { Image, type ImageProps } from '@/components/Image/Image';

export interface ImageBackgroundProps extends ViewProps {
  source: ImageSourcePropType;
  resizeMode?: ImageProps['resizeMode'];
  children?: ReactNode;
}

/** A box with a picture behind its content. */
export const ImageBackground = ({ source, resizeMode, children, ...box }: ImageBackgroundProps) => (
  <View {...box}>
    <Image source={source} resizeMode={resizeMode} style={StyleSheet.absoluteFill} />
    {children}
  </View>
);

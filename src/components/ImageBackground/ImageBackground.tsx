import type { ReactNode, Ref, ComponentRef } from 'react';
import {
  StyleSheet,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewProps,
} from 'react-native';

import { Image, type ImageProps } from '@/components/Image/Image';

export interface ImageBackgroundProps extends ViewProps {
  source: ImageSourcePropType;
  resizeMode?: ImageProps['resizeMode'];
  imageStyle?: StyleProp<ImageStyle>;
  children?: ReactNode;
  ref?: Ref<ComponentRef<typeof View>>;
}

/** A box with a picture behind its content. */
export const ImageBackground = ({
  source,
  resizeMode,
  imageStyle,
  children,
  ...box
}: ImageBackgroundProps) => (
  <View {...box}>
    <Image source={source} resizeMode={resizeMode} style={[StyleSheet.absoluteFill, imageStyle]} />
    {children}
  </View>
);

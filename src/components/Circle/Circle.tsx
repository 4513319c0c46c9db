/*
 * A view made round by a radius of half its size. The caller's style comes last and can replace
 * the purple; a width set there, instead of through size, would leave the radius unchanged.
 */
import type { ComponentRef, ReactNode, Ref } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Layout } from '@/theme/layout';
import { theme } from '@/theme/theme';

export interface CircleProps {
  /** In points; by default three tenths of the window's width. */
  size?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<ComponentRef<typeof View>>;
}

export const Circle = ({ size = Layout.screen.width * 0.3, style, children, ref }: CircleProps) => (
  <View
    ref={ref}
    style={[
      { width: size, height: size, borderRadius: size / 2, backgroundColor: theme.colors.quorelPurple.hex },
      style,
    ]}
  >
    {children}
  </View>
);

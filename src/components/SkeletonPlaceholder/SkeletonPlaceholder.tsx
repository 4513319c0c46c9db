import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

import { theme } from '@/theme/theme';

import { Breathing } from './Breathing';

type ItemProps = Pick<
  ViewStyle,
  | 'width'
  | 'height'
  | 'borderRadius'
  | 'borderTopLeftRadius'
  | 'borderTopRightRadius'
  | 'borderBottomLeftRadius'
  | 'borderBottomRightRadius'
  | 'borderColor'
  | 'marginTop'
  | 'marginBottom'
  | 'marginLeft'
  | 'marginRight'
  | 'marginHorizontal'
  | 'marginVertical'
  | 'flexDirection'
  | 'alignItems'
  | 'justifyContent'
  | 'aspectRatio'
  | 'position'
  | 'right'
  | 'flex'
> & { children?: ReactNode };

/** A block where content will stand; one with children only lays them out. */
const Item = ({ children, ...box }: ItemProps) =>
  children ? (
    <View style={box}>{children}</View>
  ) : (
    <View style={[box, { backgroundColor: theme.colors.lightGray.hex }]} />
  );

/** Stands in for content while it loads; all blocks breathe together. */
export const SkeletonPlaceholder = ({ children }: { children: ReactNode }) => (
  <View accessibilityElementsHidden importantForAccessibility="no-hide-descendants">
    <Breathing>{children}</Breathing>
  </View>
);

SkeletonPlaceholder.Item = Item;

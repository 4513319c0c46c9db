import { createContext, useContext, useEffect, useState, type ReactNode } from 'react';
import { Animated, Platform, View, type ViewStyle } from 'react-native';

import { useReducedMotion } from '@/components/useReducedMotion';
import { theme } from '@/theme/theme';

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

const Breath = createContext<Animated.Value | undefined>(undefined);

/** A block where content will stand; one with children only lays them out. */
function Item({ children, ...box }: ItemProps) {
  const breath = useContext(Breath);
  if (children) return <View style={box}>{children}</View>;
  return <Animated.View style={[box, { backgroundColor: theme.colors.lightGray.hex, opacity: breath }]} />;
}

/** Stands in for content while it loads; all blocks breathe together. */
export function SkeletonPlaceholder({ children }: { children: ReactNode }) {
  const [breath] = useState(() => new Animated.Value(1));
  const isStill = useReducedMotion();
  useEffect(() => {
    if (isStill) return undefined;
    const step = (toValue: number) =>
      Animated.timing(breath, { toValue, duration: 700, useNativeDriver: Platform.OS !== 'web' });
    const loop = Animated.loop(Animated.sequence([step(0.45), step(1)]));
    loop.start();
    return () => loop.stop();
  }, [breath, isStill]);
  return (
    <Breath value={breath}>
      <View accessibilityElementsHidden importantForAccessibility="no-hide-descendants">
        {children}
      </View>
    </Breath>
  );
}

SkeletonPlaceholder.Item = Item;

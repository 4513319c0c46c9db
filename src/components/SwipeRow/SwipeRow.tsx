import { useRef, type ComponentRef, type ReactNode } from 'react';
import {
  Platform,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ImageSourcePropType,
} from 'react-native';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { theme, unit } from '@/theme/theme';

const actionWidth = 32 * unit;

const isInBrowser = Platform.OS === 'web';
const inBrowser = (style: object) => (isInBrowser ? style : undefined);

const styles = StyleSheet.create({
  scroller: { ...inBrowser({ scrollSnapType: 'x mandatory' }) },
  row: { ...inBrowser({ scrollSnapAlign: 'start' }) },
  action: {
    width: actionWidth,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.buttonRed.hex,
    ...inBrowser({ scrollSnapAlign: 'end' }),
  },
  icon: { width: 11 * unit, height: 11 * unit },
});

interface SwipeRowProps {
  /** What the button behind the row does, in words. */
  label: string;
  icon: ImageSourcePropType;
  onPress: () => void;
  children: ReactNode;
}

/**
 * A row as wide as the window, with a button behind its right end to which a swipe leads. Give it its row's `key`,
 * or one that a list uses again stays open, and offer the same in the row's menu: keys can't swipe.
 */
export function SwipeRow({ label, icon, onPress, children }: SwipeRowProps) {
  const { width } = useWindowDimensions();
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const press = () => {
    scroller.current?.scrollTo({ x: 0 });
    onPress();
  };
  return (
    <ScrollView
      ref={scroller}
      horizontal
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      snapToOffsets={isInBrowser ? undefined : [0, actionWidth]}
      decelerationRate="fast"
      style={styles.scroller}
    >
      <View style={[styles.row, { width }]}>{children}</View>
      <Pressable accessibilityLabel={label} onPress={press} testID="FixTopButton" style={styles.action}>
        <Image source={icon} resizeMode="contain" tintColor={theme.colors.white.hex} style={styles.icon} />
      </Pressable>
    </ScrollView>
  );
}

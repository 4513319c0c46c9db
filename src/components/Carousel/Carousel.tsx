import { useEffect, useRef, type ComponentRef, type ReactElement } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Layout } from '@/theme/layout';

export interface CarouselProps {
  /** The pages side by side. */
  data: ReactElement[];
  /** The page to show; without it, only fingers turn the pages. */
  page?: number;
  /** Called once most of a page is in sight: there the carousel settles. */
  onSnapToItem?: (index: number) => void;
  /** Of a page, and so of the carousel. */
  width?: number;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({ whole: { height: '100%' } });

/** Longer than any platform takes to scroll by one page, and than a finger rests while it swipes. */
const scrollMs = 700;

/** Pages side by side; a swipe settles on one of them. */
export function Carousel({ data, page, onSnapToItem, width = Layout.screen.width, style }: CarouselProps) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const front = useRef(0);
  const turnsItselfUntil = useRef(0);
  const touchedAt = useRef(0);

  useEffect(() => {
    if (page === undefined || page === front.current) return;
    if (Date.now() - touchedAt.current < scrollMs) {
      // Whoever is swiping isn't carried off elsewhere.
      onSnapToItem?.(front.current);
      return;
    }
    turnsItselfUntil.current = Date.now() + scrollMs;
    // Back to the start it jumps: nobody wants to see all pages fly past.
    scroller.current?.scrollTo({ x: page * width, animated: page > front.current });
    front.current = page;
  }, [page, width, onSnapToItem]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (Date.now() < turnsItselfUntil.current) return;
    touchedAt.current = Date.now();
    const index = Math.round(nativeEvent.contentOffset.x / width);
    if (index === front.current) return;
    front.current = index;
    onSnapToItem?.(index);
  };
  const takeOver = () => {
    turnsItselfUntil.current = 0;
    touchedAt.current = Date.now();
  };

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
      onTouchStart={takeOver}
      style={[{ width }, style]}
      contentContainerStyle={styles.whole}
    >
      {data.map((element, index) => (
        <View key={element.key ?? index} style={[styles.whole, { width }]}>
          {element}
        </View>
      ))}
    </ScrollView>
  );
}

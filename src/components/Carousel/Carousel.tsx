import { useRef, type ReactElement } from 'react';
import { ScrollView, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { Layout } from '@/theme/layout';

export interface CarouselProps {
  /** The pages, each as wide as the screen. */
  data: ReactElement[];
  onSnapToItem?: (index: number) => void;
}

const { width } = Layout.screen;

/** Pages side by side; a swipe settles on one of them. */
export function Carousel({ data, onSnapToItem }: CarouselProps) {
  const settled = useRef(0);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / width;
    const page = Math.round(position);
    if (Math.abs(position - page) > 0.02 || page === settled.current) return;
    settled.current = page;
    onSnapToItem?.(page);
  };
  return (
    <ScrollView
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
    >
      {data.map((page, index) => (
        <View key={page.key ?? index} style={{ width }}>
          {page}
        </View>
      ))}
    </ScrollView>
  );
}

import { useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Farther from the end than this, nobody asks how far: a screen isn't drawn again for it. */
const farthest = 500;
const step = 50;

/** To whole steps, so that a screen is drawn a few times near the end of its list, not at every frame. */
const roughly = (distance: number) =>
  distance < step ? Math.max(0, Math.ceil(distance)) : Math.min(Math.floor(distance / step) * step, farthest);

/** Tells a screen how near it has come to the end of what it scrolls, so that it can fetch more. */
export function useScrollState() {
  const [offsetBottom, setOffsetBottom] = useState(0);
  const [scrollViewProps] = useState(() => {
    const size = { window: 0, content: 0, position: 0 };
    const update = (news: Partial<typeof size>) => {
      Object.assign(size, news);
      if (size.window > 0 && size.content > 0) {
        setOffsetBottom(roughly(size.content - size.window - size.position));
      }
    };
    return {
      scrollEventThrottle: 100,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => update({ window: nativeEvent.layout.height }),
      onContentSizeChange: (_width: number, height: number) => update({ content: height }),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        update({
          position: nativeEvent.contentOffset.y,
          content: nativeEvent.contentSize.height,
          window: nativeEvent.layoutMeasurement.height,
        }),
    };
  });
  return { scrollViewProps, offsetBottom };
}

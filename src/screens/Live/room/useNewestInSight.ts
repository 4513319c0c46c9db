import { useEffect, useEffectEvent, useRef, type ComponentRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

/** So near to the end, in points, somebody reads along. */
const nearEnd = 20;

/**
 * Keeps a scroller at its end, where the newest is, until the member moves away from there. News move it, too, and tell
 * so late: only after a finger or a wheel does being elsewhere mean anything. Whoever sends something wants to see it.
 */
export function useNewestInSight(newest: unknown, isSending: boolean) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const isReadingAlong = useRef(true);
  const wasMoved = useRef(false);
  const showNewest = () => {
    if (!isReadingAlong.current) return;
    wasMoved.current = false;
    scroller.current?.scrollToEnd({ animated: false });
  };
  const onNews = useEffectEvent(() => {
    if (isSending) isReadingAlong.current = true;
    showNewest();
  });
  // A full list drops a line for each new one, and stays as long as it was.
  useEffect(() => onNews(), [newest, isSending]);
  const move = () => void (wasMoved.current = true);
  return {
    ref: scroller,
    onTouchMove: move,
    // Only browsers have one.
    ...({ onWheel: move } as object),
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const isNear = contentOffset.y + layoutMeasurement.height > contentSize.height - nearEnd;
      if (isNear || wasMoved.current) isReadingAlong.current = isNear;
    },
    scrollEventThrottle: 100,
    onContentSizeChange: showNewest,
    onLayout: showNewest,
  };
}

import { useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView } from 'react-native';

/** So near to the end, in points, somebody reads along. */
const nearEnd = 20;

const styles = StyleSheet.create({
  // When the oldest line goes, browsers would hold on to the others, and so leave the end.
  atEnd: { overflowAnchor: 'none' } as object,
});

/**
 * Keeps a scroller at its end, where the newest is, until the member moves away from there; then nothing moves. News
 * scroll, too, and tell so late: only after a finger or a wheel does being elsewhere mean anything. Whoever sends
 * something wants to see it.
 */
export function useNewestInSight(isSending: boolean) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const wasMoved = useRef(false);
  const [isReadingAlong, setReadingAlong] = useState(true);
  const [wasSending, setWasSending] = useState(isSending);
  if (wasSending !== isSending) {
    setWasSending(isSending);
    if (isSending) setReadingAlong(true);
  }
  const move = () => void (wasMoved.current = true);
  const follow = () => {
    if (!isReadingAlong) return;
    wasMoved.current = false;
    scroller.current?.scrollToEnd({ animated: false });
  };
  return {
    ref: scroller,
    style: isReadingAlong && styles.atEnd,
    maintainVisibleContentPosition: isReadingAlong ? undefined : { minIndexForVisible: 0 },
    onTouchMove: move,
    // Only browsers have one.
    ...({ onWheel: move } as object),
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const isNear = contentOffset.y + layoutMeasurement.height > contentSize.height - nearEnd;
      if (isNear || wasMoved.current) setReadingAlong(isNear);
    },
    scrollEventThrottle: 100,
    onContentSizeChange: follow,
    onLayout: follow,
  };
}

/*
 * Moves a sheet down with the finger and reports when it was pulled far or fast enough. SheetDrag
 * owns the pan gesture and hands it, with the shared scroll offset, through context to Scroller,
 * which the sheet's content takes from SheetScrollerContext. A touch first zeroes the offset, a
 * touched scroller then writes its own back, and the pan pulls the sheet only while the offset is
 * 0.
 */
import { createContext, use, useRef, type ReactNode } from 'react';
import {
  StyleSheet,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
} from 'react-native';
import {
  GestureDetector,
  GestureHandlerRootView,
  ScrollView,
  usePanGesture,
  type PanGesture,
} from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { isPulledAway, keptOpenAfterMs, type SheetDragProps } from './pull';
import { SheetScrollerContext } from './sheetScroller';

const styles = StyleSheet.create({ shrinking: { flexShrink: 1 } });

interface Drag {
  gesture: PanGesture;
  /** How far the scroller under the finger is from its upper end. */
  scrolled: SharedValue<number>;
}

const DragContext = createContext<Drag | undefined>(undefined);

function Scroller({ onScroll, onTouchStart, ...props }: ScrollViewProps) {
  const drag = use(DragContext);
  // A wheel is turned to its first value and on: it takes no sheet along.
  const isWheel = props.snapToOffsets !== undefined;
  // Kept apart from the shared offset, which each new touch zeroes. For a wheel it stays at
  // Infinity, so the offset is above 0 throughout and the sheet never moves.
  const place = useRef(isWheel ? Infinity : 0);
  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!isWheel) place.current = event.nativeEvent.contentOffset.y;
    if (drag) drag.scrolled.set(place.current);
    onScroll?.(event);
  };
  return (
    <ScrollView
      scrollEventThrottle={16}
      {...props}
      bounces={false}
      overScrollMode="never"
      simultaneousWith={drag?.gesture}
      onScroll={follow}
      onTouchStart={(event) => {
        if (drag) drag.scrolled.set(place.current);
        onTouchStart?.(event);
      }}
    />
  );
}

/** Follows the finger down, once what scrolls inside has reached its upper end. */
export function SheetDrag({ onAway, children }: SheetDragProps & { children: ReactNode }) {
  const pulled = useSharedValue(0);
  const scrolled = useSharedValue(0);
  const start = useSharedValue(0);
  const leave = () => {
    onAway?.();
    // The sheet stays where it was let go for these 500 ms, then springs back.
    setTimeout(() => {
      pulled.set(withSpring(0));
    }, keptOpenAfterMs);
  };
  // Starts after 8 points downwards and gives up after 24 sideways; the huge upper bound keeps
  // upward movement from starting it.
  const gesture = usePanGesture({
    enabled: Boolean(onAway),
    activeOffsetY: [-10_000, 8],
    failOffsetX: [-24, 24],
    onActivate: ({ translationY }) => {
      // Without this the sheet would jump by the points already travelled before the pan started.
      start.set(translationY);
    },
    onUpdate: ({ translationY }) => {
      // While the content still scrolls, the starting point moves along with the finger. If the
      // list reaches its top at 40 and the finger goes on to 100, the sheet is pulled by 60.
      if (scrolled.get() > 0) start.set(translationY);
      pulled.set(Math.max(0, translationY - start.get()));
    },
    onDeactivate: ({ velocityY }) => {
      if (isPulledAway(pulled.get(), velocityY)) scheduleOnRN(leave);
      else pulled.set(withSpring(0));
    },
  });
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: pulled.get() }] }));
  return (
    <DragContext value={{ gesture, scrolled }}>
      <SheetScrollerContext value={Scroller}>
        <GestureHandlerRootView pointerEvents="box-none" style={styles.shrinking}>
          <GestureDetector gesture={gesture}>
            <Animated.View
              // Told before the scroller that is touched, if it is one: anything else takes the sheet along.
              onTouchStartCapture={() => scrolled.set(0)}
              style={[styles.shrinking, style]}
            >
              {children}
            </Animated.View>
          </GestureDetector>
        </GestureHandlerRootView>
      </SheetScrollerContext>
    </DragContext>
  );
}

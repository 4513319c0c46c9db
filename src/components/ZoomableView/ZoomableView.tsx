import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import {
  GestureDetector,
  GestureHandlerRootView,
  useExclusiveGestures,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export interface ZoomableViewProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  isEnabled?: boolean;
  /**
   * Stays as it was zoomed, is then moved by one finger, and zoomed by a double tap as well. Without it, the
   * content returns to its place as soon as the two fingers lift, and one finger is left to what scrolls below.
   */
  staysZoomed?: boolean;
  /** Called when two fingers begin to zoom, and when they lift. */
  onPinchChange?: (isPinched: boolean) => void;
  /** A single tap, with its place in the window. */
  onTap?: (place: { x: number; y: number }) => void;
  /** Called when content that `staysZoomed` is pulled up or down while it is whole. */
  onPulledAway?: () => void;
}

/**
 * What a browser still does with a finger itself; phones don't know the style. The detector takes the
 * wish back for each gesture that is disabled, also from the view that it holds.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  held: { touchAction: 'none' } as object,
  scrolling: { touchAction: 'pan-x pan-y' } as object,
});

const most = 4;
const doubleTapScale = 2.5;
/** In points and points a second. */
const away = { distance: 100, speed: 800 };
const calm = { dampingRatio: 1, duration: 260 };

/** One finger scrolls what lies below, in both directions: the library's type knows single words only. */
const scrolling = 'pan-x pan-y' as 'pan-x';

/** Zoomed by two fingers, which also move it. */
export function ZoomableView({
  children,
  style,
  isEnabled = true,
  staysZoomed = false,
  onPinchChange,
  onTap,
  onPulledAway,
}: ZoomableViewProps) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const startScale = useSharedValue(1);
  const start = useSharedValue({ x: 0, y: 0 });
  const tellPinch = (isPinched: boolean) => onPinchChange?.(isPinched);
  const tellTap = (place: { x: number; y: number }) => onTap?.(place);
  const leave = () => onPulledAway?.();

  /** No edge of zoomed content comes further in than the view's own. */
  const within = (value: number, length: number, zoom: number) => {
    'worklet';
    const room = (Math.max(0, zoom - 1) * length) / 2;
    return Math.min(Math.max(value, -room), room);
  };
  const settle = (zoom: number) => {
    'worklet';
    scale.set(withSpring(zoom, calm));
    x.set(withSpring(within(x.get(), size.width, zoom), calm));
    y.set(withSpring(within(y.get(), size.height, zoom), calm));
  };

  const pinch = usePinchGesture({
    enabled: isEnabled,
    onActivate: () => {
      startScale.set(scale.get());
      scheduleOnRN(tellPinch, true);
    },
    onUpdate: (event) => {
      scale.set(Math.min(Math.max(startScale.get() * event.scale, 1), most));
    },
    onDeactivate: () => {
      settle(staysZoomed ? scale.get() : 1);
      scheduleOnRN(tellPinch, false);
    },
  });
  const pan = usePanGesture({
    enabled: isEnabled,
    minPointers: staysZoomed ? 1 : 2,
    onActivate: () => {
      start.set({ x: x.get(), y: y.get() });
    },
    onUpdate: ({ translationX, translationY }) => {
      const isWhole = staysZoomed && scale.get() === 1;
      x.set(isWhole ? 0 : start.get().x + translationX);
      y.set(start.get().y + translationY);
    },
    onDeactivate: ({ velocityY }) => {
      const isWhole = scale.get() === 1;
      const isAway = Math.abs(y.get()) > away.distance || Math.abs(velocityY) > away.speed;
      if (staysZoomed && isWhole && isAway) scheduleOnRN(leave);
      settle(staysZoomed ? scale.get() : 1);
    },
  });
  const doubleTap = useTapGesture({
    enabled: isEnabled && staysZoomed,
    numberOfTaps: 2,
    onActivate: () => {
      settle(scale.get() > 1 ? 1 : doubleTapScale);
    },
  });
  const tap = useTapGesture({
    enabled: isEnabled && Boolean(onTap),
    // A mouse that pulls the page below away taps nothing.
    maxDistance: 12,
    onActivate: ({ absoluteX, absoluteY }) => {
      scheduleOnRN(tellTap, { x: absoluteX, y: absoluteY });
    },
  });
  const gesture = useSimultaneousGestures(pinch, pan, useExclusiveGestures(doubleTap, tap));
  const zoomed = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setSize({ width: layout.width, height: layout.height });
  return (
    <GestureHandlerRootView style={style} onLayout={measure}>
      <GestureDetector gesture={gesture} touchAction={staysZoomed ? 'none' : scrolling}>
        <Animated.View style={[styles.content, zoomed]}>
          <View style={[styles.content, isEnabled && (staysZoomed ? styles.held : styles.scrolling)]}>
            {children}
          </View>
        </Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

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
 * What a browser still does with a finger itself: one scrolls what lies below, in both directions. Phones know no such
 * wish. The library forgets the detector's own whenever a gesture's settings change, so it stands among these, where the
 * library's types lack it.
 */
const touchAction = 'touchAction' as string;
const scrolling = 'pan-x pan-y';

/** The wish of a gesture that is disabled is taken back, also from the view that the detector holds. */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  held: { touchAction: 'none' } as object,
  scrolling: { touchAction: scrolling } as object,
});

const most = 4;
const doubleTapScale = 2.5;
/** In points and points a second. */
const away = { distance: 100, speed: 800 };
const calm = { dampingRatio: 1, duration: 260 };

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

  const wish = staysZoomed ? 'none' : scrolling;
  const pinch = usePinchGesture({
    [touchAction]: wish,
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
    [touchAction]: wish,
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
    [touchAction]: wish,
    enabled: isEnabled && staysZoomed,
    numberOfTaps: 2,
    onActivate: () => {
      settle(scale.get() > 1 ? 1 : doubleTapScale);
    },
  });
  const tap = useTapGesture({
    [touchAction]: wish,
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
      <GestureDetector gesture={gesture}>
        <Animated.View style={[styles.content, zoomed]}>
          <View style={[styles.content, isEnabled && (staysZoomed ? styles.held : styles.scrolling)]}>
            {children}
          </View>
        </Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

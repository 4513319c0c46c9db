import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';
import { GestureDetector, GestureHandlerRootView, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useReducedMotion } from '@/components/useReducedMotion';

import { SWIPE_DIRECTION, type SwipeDirection, type SwipeSide } from './direction';

/** The buttons below a card do the same as a hand. */
export interface SwipeCardHandle {
  swipeLeft: () => void;
  swipeRight: () => void;
}

export interface SwipeCardProps {
  ref?: Ref<SwipeCardHandle>;
  /** Called once, when the card has left the screen. */
  onSwiped: (side: SwipeSide) => void;
  /** Called whenever the card is pulled to another side, and when it rests again. */
  onDirectionChange?: (direction: SwipeDirection) => void;
  /** A card that lies below others takes no finger. */
  isEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Browsers let a card be touched only where the moved view itself has a size. */
const styles = StyleSheet.create({ card: { height: '100%' } });

/** Let go beyond this share of the window's width, or thrown this fast (points a second), a card leaves. */
const away = { share: 0.28, speed: 900 };
const leavingMs = 260;

/** A card that follows the finger sideways and can be thrown off the screen. */
export function SwipeCard({
  ref,
  onSwiped,
  onDirectionChange,
  isEnabled = true,
  style,
  children,
}: SwipeCardProps) {
  const { width } = useWindowDimensions();
  const isStill = useReducedMotion();
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const side = useSharedValue(0);
  const hasLeft = useRef(false);

  const tell = (next: number) =>
    onDirectionChange?.(SWIPE_DIRECTION[next === 0 ? 'DEFAULT' : next < 0 ? 'LEFT' : 'RIGHT']);
  const swiped = (to: number) => {
    tell(0);
    onSwiped(to < 0 ? 'LEFT' : 'RIGHT');
  };
  const leave = (to: number) => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    if (side.get() !== to) tell(to);
    x.set(
      withTiming(to * width * 1.5, { duration: isStill ? 0 : leavingMs }, () => {
        scheduleOnRN(swiped, to);
      }),
    );
  };
  useImperativeHandle(ref, () => ({ swipeLeft: () => leave(-1), swipeRight: () => leave(1) }));

  const pan = usePanGesture({
    enabled: isEnabled,
    activeOffsetX: [-8, 8],
    onUpdate: ({ translationX, translationY }) => {
      x.set(translationX);
      y.set(translationY * 0.4);
      const next = Math.abs(translationX) < 8 ? 0 : Math.sign(translationX);
      if (next === side.get()) return;
      side.set(next);
      scheduleOnRN(tell, next);
    },
    onDeactivate: ({ translationX, velocityX }) => {
      const isFar = Math.abs(translationX) > width * away.share;
      const isThrown = Math.abs(velocityX) > away.speed && velocityX * translationX > 0;
      if (isFar || isThrown) {
        scheduleOnRN(leave, Math.sign(translationX));
        return;
      }
      x.set(withSpring(0));
      y.set(withSpring(0));
      if (side.get() !== 0) scheduleOnRN(tell, 0);
      side.set(0);
    },
  });
  const moved = useAnimatedStyle(() => ({
    transform: [
      { translateX: x.get() },
      { translateY: y.get() },
      { rotate: `${interpolate(x.get(), [-width, 0, width], [-14, 0, 14])}deg` },
    ],
  }));
  return (
    <GestureHandlerRootView pointerEvents="box-none" style={style}>
      <GestureDetector gesture={pan} touchAction="pan-y">
        <Animated.View style={[styles.card, moved]}>{children}</Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

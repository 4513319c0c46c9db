/*
 * Moves its children with the finger by way of two shared values, which the animated style turns
 * into a translation. A drag notes where the box stood, adds the finger's way to that, and on
 * letting go springs back whatever lies out of bounds.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { GestureDetector, GestureHandlerRootView, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

export interface DraggableViewProps {
  children: ReactNode;
  /** All in points, from the place where the layout puts it. */
  initPosition: { x: number; y: number };
  /**
   * The bounds hold for the offset, not for the far edges, so the largest values must already
   * leave room for the box: one 90 wide with maxX 220 reaches to 310.
   */
  minX: number;
  maxX: number;
  minY: number;
  maxY: number;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({ place: { position: 'absolute' } });

/** A small box that a member drags about; let go outside its bounds, it springs back inside. */
export function DraggableView({ children, initPosition, minX, maxX, minY, maxY, style }: DraggableViewProps) {
  // Takes initPosition at mounting only; a later change of the prop doesn't move the box.
  const x = useSharedValue(initPosition.x);
  const y = useSharedValue(initPosition.y);
  const start = useSharedValue(initPosition);
  const pan = usePanGesture({
    onActivate: () => {
      // The translation starts from zero with each drag, so without this the box would jump back
      // to where it first stood.
      start.set({ x: x.get(), y: y.get() });
    },
    // No bounds are applied during the drag, so the box may be pulled past them for a while.
    onUpdate: ({ translationX, translationY }) => {
      x.set(start.get().x + translationX);
      y.set(start.get().y + translationY);
    },
    onDeactivate: () => {
      const inside = {
        x: Math.min(Math.max(x.get(), minX), maxX),
        y: Math.min(Math.max(y.get(), minY), maxY),
      };
      // An axis that is already inside is left alone. With maxX 220, a box let go at x 250 springs
      // to 220 and keeps its y.
      if (inside.y !== y.get()) y.set(withSpring(inside.y));
      if (inside.x !== x.get()) x.set(withSpring(inside.x));
    },
  });
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }],
  }));
  return (
    <GestureHandlerRootView pointerEvents="box-none" style={styles.place}>
      <GestureDetector gesture={pan}>
        <Animated.View style={[style, moved]}>{children}</Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

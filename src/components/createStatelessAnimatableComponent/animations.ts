/*
 * Describes movements as frames at fractions of a run and turns them into styles that follow an
 * `Animated.Value`. Named sets and frames of a caller's own have the same shape, so `styleAlong`
 * treats both alike. It makes a separate interpolation for each property, because a frame may
 * leave out what others set. The caller owns the value and drives it from 0 to 1; nothing here
 * starts or stops a run.
 */
import type { Animated } from 'react-native';

export interface Frame {
  opacity?: number;
  translateX?: number;
  translateY?: number;
  /** Such as "90deg". */
  rotate?: string;
  scale?: number;
}

/** What an element looks like at fractions of the animation's time, from 0 to 1. */
export type Keyframes = Readonly<Record<number, Frame>>;

/** Farther than any window is high. */
const outside = 1000;

const bounceIn: Keyframes = {
  0: { opacity: 0, scale: 0.3 },
  0.4: { opacity: 1, scale: 1.06 },
  0.7: { opacity: 1, scale: 0.97 },
  1: { opacity: 1, scale: 1 },
};

export const animations = {
  fadeIn: { 0: { opacity: 0 }, 1: { opacity: 1 } },
  fadeOut: { 0: { opacity: 1 }, 1: { opacity: 0 } },
  bounceIn,
  bounceOut: {
    0: { opacity: 1, scale: 1 },
    0.3: { opacity: 1, scale: 1.06 },
    1: { opacity: 0, scale: 0.3 },
  },
  slideInDown: { 0: { translateY: -outside }, 1: { translateY: 0 } },
  slideInUp: { 0: { translateY: outside }, 1: { translateY: 0 } },
  slideOutDown: { 0: { translateY: 0 }, 1: { translateY: outside } },
  slideOutUp: { 0: { translateY: 0 }, 1: { translateY: -outside } },
} satisfies Record<string, Keyframes>;

export type AnimationName = keyof typeof animations;

/**
 * Transforms apply in the order of their list, so this order counts: with the shifts before
 * `scale`, a distance isn't scaled along with the element.
 */
const moves = ['translateX', 'translateY', 'rotate', 'scale'] as const;

/** The style of an element whose time runs from 0 to 1 in `progress`. */
export function styleAlong(keyframes: Keyframes, progress: Animated.Value) {
  // Whole-number keys are listed before fractions, so 0, 0.4, 0.7, 1 arrives as 0, 1, 0.4, 0.7,
  // while `interpolate` needs times that rise.
  const times = Object.keys(keyframes)
    .map(Number)
    .sort((one, other) => one - other);
  const along = (property: keyof Frame) => {
    const inputRange = times.filter((time) => keyframes[time]?.[property] !== undefined);
    if (inputRange.length === 0) return undefined;
    // One frame alone holds for the whole time.
    if (inputRange.length === 1) inputRange.push((inputRange[0] ?? 0) + 1);
    // The time added for a lone frame has none of its own and takes the first one's value: a
    // single frame at 0.5 runs from 0.5 to 1.5 with the same value at both ends.
    const values = inputRange.map((time) => (keyframes[time] ?? keyframes[inputRange[0] ?? 0])?.[property]);
    return progress.interpolate({
      inputRange,
      outputRange: values as number[],
      extrapolate: 'clamp',
    });
  };
  const opacity = along('opacity');
  const transform = moves.flatMap((move) => {
    const value = along(move);
    return value ? [{ [move]: value }] : [];
  });
  return { ...(opacity && { opacity }), ...(transform.length > 0 && { transform }) };
}

/*
 * Draws a bar whose filled part glides to each new progress. The progress is first clamped to a
 * share, which feeds both the percentage for screen readers and an animated value. That value is
 * mapped to the width of the inner view.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useReducedMotion } from '@/components/useReducedMotion';
import { theme } from '@/theme/theme';

export interface ProgressBarProps {
  /** From 0 to 1. */
  progress: number;
  color?: string;
  /** A second colour at the bar's end. */
  endColor?: string;
  unfilledColor?: string;
  /** In points; by default as wide as there is room. */
  width?: number | null;
  height?: number;
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({ track: { overflow: 'hidden' }, filled: { height: '100%' } });

/** How far a member has come. */
export function ProgressBar({
  progress,
  color = theme.colors.quorelPurple.hex,
  endColor = color,
  unfilledColor = theme.colors.brightGray.hex,
  width,
  height = 6,
  borderRadius = height / 2,
  style,
}: ProgressBarProps) {
  // Keeps the share within the bar: 1.3 becomes 1 and -0.2 becomes 0.
  const share = Math.min(Math.max(progress, 0), 1);
  // Made once from the first share, so a bar that mounts at 0.4 stands there at once instead of
  // growing from 0.
  const [shown] = useState(() => new Animated.Value(share));
  const isStill = useReducedMotion();
  useEffect(() => {
    const move = Animated.timing(shown, {
      toValue: share,
      duration: isStill ? 0 : 250,
      easing: Easing.out(Easing.cubic),
      // A width can't be animated natively.
      useNativeDriver: false,
    });
    move.start();
    // Ends a move that a newer share replaces, and any move still running at unmount.
    return () => move.stop();
  }, [isStill, share, shown]);

  // A share of 0.4 gives 40% of the track, so the track's width needn't be measured.
  const filled = shown.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: Math.round(share * 100) }}
      style={[
        styles.track,
        { width: width ?? undefined, height, borderRadius, backgroundColor: unfilledColor },
        style,
      ]}
    >
      <Animated.View
        style={[
          styles.filled,
          { width: filled, borderRadius, backgroundImage: `linear-gradient(90deg, ${color}, ${endColor})` },
        ]}
      />
    </View>
  );
}

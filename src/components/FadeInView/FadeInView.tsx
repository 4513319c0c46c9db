import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Easing, Platform, type StyleProp, type ViewStyle } from 'react-native';

import { useReducedMotion } from '@/components/useReducedMotion';

export interface FadeInViewProps {
  children?: ReactNode;
  /** In milliseconds. */
  duration?: number;
  onAnimationFinished?: () => void;
  /** Shows the children at once. */
  disabled?: boolean;
  /** Where they come from, in points beside their place; by default they are there from the start. */
  from?: { x?: number; y?: number };
  /** They appear anew when this turns true. */
  playsAgain?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Lets its children appear gently. */
export function FadeInView({
  children,
  duration = 250,
  onAnimationFinished,
  disabled = false,
  from,
  playsAgain = false,
  style,
}: FadeInViewProps) {
  const [progress] = useState(() => new Animated.Value(disabled ? 1 : 0));
  const isStill = useReducedMotion();
  const hasPlayed = useRef(false);

  useEffect(() => {
    if (disabled || (hasPlayed.current && !playsAgain)) {
      progress.setValue(1);
      return undefined;
    }
    hasPlayed.current = true;
    progress.setValue(0);
    const fade = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    fade.start(({ finished }) => finished && onAnimationFinished?.());
    return () => fade.stop();
    // Other properties that change later don't start the fade again.
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- see above
  }, [playsAgain]);

  const comeFrom = (distance = 0) => progress.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
  const transform = from && !isStill && [{ translateX: comeFrom(from.x) }, { translateY: comeFrom(from.y) }];
  return (
    <Animated.View style={[style, { opacity: progress }, transform && { transform }]}>
      {children}
    </Animated.View>
  );
}

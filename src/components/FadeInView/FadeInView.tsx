import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Platform, type StyleProp, type ViewStyle } from 'react-native';

export interface FadeInViewProps {
  children?: ReactNode;
  /** In milliseconds. */
  duration?: number;
  onAnimationFinished?: () => void;
  /** Shows the children at once. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Lets its children appear gently, once. */
export function FadeInView({
  children,
  duration = 250,
  onAnimationFinished,
  disabled = false,
  style,
}: FadeInViewProps) {
  const [opacity] = useState(() => new Animated.Value(disabled ? 1 : 0));

  useEffect(() => {
    if (disabled) {
      opacity.setValue(1);
      return undefined;
    }
    const fade = Animated.timing(opacity, { toValue: 1, duration, useNativeDriver: Platform.OS !== 'web' });
    fade.start(({ finished }) => finished && onAnimationFinished?.());
    return () => fade.stop();
    // The fade runs once; later properties don't start it again.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}

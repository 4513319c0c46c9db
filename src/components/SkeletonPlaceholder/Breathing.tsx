import { useEffect, useState, type ReactNode } from 'react';
import { Animated } from 'react-native';

import { useReducedMotion } from '@/components/useReducedMotion';

/** Grows faint and strong again, for as long as it is there. */
export function Breathing({ children }: { children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(1));
  const isStill = useReducedMotion();
  useEffect(() => {
    if (isStill) return undefined;
    const step = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 700, useNativeDriver: true });
    const loop = Animated.loop(Animated.sequence([step(0.45), step(1)]));
    loop.start();
    return () => loop.stop();
  }, [opacity, isStill]);
  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
}

import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';

import { theme } from '@/theme/theme';

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, backgroundColor: theme.colors.nearlyBlack.hex, pointerEvents: 'none' },
});

/** Keeps white texts legible over faces and lights; the first slide leaves more of the scene to itself. */
export function Shade({ isDeep }: { isDeep: boolean }) {
  const target = isDeep ? 0.6 : 0.3;
  const [opacity] = useState(() => new Animated.Value(target));
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: target,
      duration: 300,
      useNativeDriver: Platform.OS !== 'web',
    });
    fade.start();
    return () => fade.stop();
  }, [opacity, target]);
  return <Animated.View style={[styles.shade, { opacity }]} />;
}

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useReducedMotion } from '@/components/useReducedMotion';

const styles = StyleSheet.create({
  breathing: {
    animationKeyframes: { '0%': { opacity: 1 }, '50%': { opacity: 0.45 }, '100%': { opacity: 1 } },
    animationDuration: '1400ms',
    animationIterationCount: 'infinite',
  } as object,
});

/** Left to the browser: the toolkit's own animation would draw every block anew for each frame, out of sight too. */
export const Breathing = ({ children }: { children: ReactNode }) => (
  <View style={useReducedMotion() ? undefined : styles.breathing}>{children}</View>
);

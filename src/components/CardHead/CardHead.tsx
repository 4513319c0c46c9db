/*
 * Draws the head of a card: a gradient that holds, from top to bottom, the children, the title and
 * an optional detail. The space between them is the container's gap, so a part that is left out
 * leaves no hole. The caller's style comes after the head's own and wins where both set the same
 * property.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { balanced } from '@/components/balanced';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 4 * unit, padding: 8 * unit },
  title: {
    flexShrink: 1,
    color: colors.white.hex,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
    textAlign: 'center',
  },
  detail: { color: colors.white.hex, fontSize: fontSizes.small.pixels, textAlign: 'center' },
});

/**
 * From x 0 to x 1 at the same y, the colours run straight from left to right.
 */
const ground = {
  colors: [colors.quorelPurpleGradientStart.hex, colors.quorelPurpleGradientEnd.hex],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
} as const;

interface CardHeadProps {
  title: string;
  /**
   * Only undefined leaves it out; an empty string still gets a text element, and the gap above it.
   */
  detail?: string;
  /** Before the title, such as a picture. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The title of a card, on the client's colours. */
export const CardHead = ({ title, detail, children, style }: CardHeadProps) => (
  <LinearGradient {...ground} style={[styles.head, style]}>
    {children}
    <Text {...balanced} accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {detail !== undefined && (
      <Text {...balanced} style={styles.detail}>
        {detail}
      </Text>
    )}
  </LinearGradient>
);

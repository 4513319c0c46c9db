import { useEffect, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

export interface DarkIndicatorProps {
  loading: boolean;
  text?: string;
  /** Blocks touches without dimming what lies beneath. */
  transparent?: boolean;
  /** Stands under the text, such as how far the request has come. */
  children?: ReactNode;
}

const styles = StyleSheet.create({
  wrapper: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    elevation: 100,
    zIndex: 100,
  },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: theme.colors.black.hex, opacity: 0.5 },
  text: {
    marginTop: unit * 10,
    color: theme.colors.white.hex,
    fontSize: theme.fontSizes.largest.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
});

/** Covers the screen while a request runs. */
export function DarkIndicator({ loading, text, transparent = false, children }: DarkIndicatorProps) {
  // Whoever typed on below it would lose those words once the screen closes.
  useEffect(() => {
    if (loading) Keyboard.dismiss();
  }, [loading]);
  if (!loading) return null;
  return (
    <View style={styles.wrapper} accessibilityViewIsModal testID="DarkIndicator">
      <View style={transparent ? StyleSheet.absoluteFill : styles.ground} />
      <Spinner color={theme.colors.white.hex} />
      {text ? <Text style={styles.text}>{text}</Text> : null}
      {children}
    </View>
  );
}

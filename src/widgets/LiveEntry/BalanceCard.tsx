/*
 * Shows one balance as a card: an icon with its caption, the amount and optional extras on the
 * left, and a purchase button on the right. The card keeps no state; whatever isn't its own prop
 * is handed to CoinPurchaseButton unchanged.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

import { CoinPurchaseButton, type CoinPurchaseButtonProps } from './CoinPurchaseButton';

const { colors, fontSizes, fontWeights } = theme;

/**
 * The balance and the button's own container both have a flex of 1, so they share the width left
 * by the padding and the gap. The caption may shrink, which keeps a long one inside its half.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6 * unit,
    margin: 7 * unit,
    padding: 8 * unit,
    borderRadius: 8 * unit,
    backgroundColor: colors.white.hex,
    boxShadow: theme.boxShadow.general,
    elevation: 4,
  },
  balance: { flex: 1, gap: unit },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 3 * unit },
  icon: { width: 9 * unit, height: 9 * unit },
  captionText: { flexShrink: 1, fontSize: fontSizes.smaller.pixels },
  value: { fontSize: fontSizes.larger.pixels, fontWeight: fontWeights.bold.numerical },
});

interface BalanceCardProps extends CoinPurchaseButtonProps {
  icon: ImageSourcePropType;
  caption: string;
  /**
   * Zero is shown as 0; only a missing amount leaves the text empty, and its line stays in place.
   */
  value?: number;
  /** What else there is to say about it. */
  children?: ReactNode;
}

/** What the member has for lives, or has earned with them, and what to do with it. */
export const BalanceCard = ({ icon, caption, value, children, ...button }: BalanceCardProps) => (
  <View style={styles.card}>
    <View style={styles.balance}>
      <View style={styles.caption}>
        <Image source={icon} resizeMode="contain" style={styles.icon} />
        <Text style={styles.captionText}>{caption}</Text>
      </View>
      <Text style={styles.value}>{value ?? ''}</Text>
      {children}
    </View>
    <CoinPurchaseButton {...button} />
  </View>
);

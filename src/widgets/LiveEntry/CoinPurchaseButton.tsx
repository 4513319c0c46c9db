/*
 * Draws a rounded button with a plus sign on its upper right corner. The outer view fills its
 * share of the parent's row and anchors the sign, which is a sibling of the pressable and not part
 * of it. A text too long for its single line is made smaller to fit.
 */
import { Image, StyleSheet, View } from 'react-native';

import plus from '@assets/icons/my_page/plus.webp';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/**
 * The radius is half the least height, 12 against 24 units, which rounds the ends fully. The
 * negative offsets push the plus 3 units above the container and 1 unit beyond its right edge.
 */
const styles = StyleSheet.create({
  place: { flex: 1 },
  button: {
    minHeight: 24 * unit,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6 * unit,
    borderRadius: 12 * unit,
    backgroundColor: colors.white.hex,
    boxShadow: theme.boxShadow.card,
    elevation: 6,
  },
  text: {
    color: colors.quorelPurple.hex,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  plus: { position: 'absolute', top: -3 * unit, right: -unit, width: 9 * unit, height: 9 * unit },
});

export interface CoinPurchaseButtonProps {
  buttonText: string;
  onPress: () => void;
  testID?: string;
}

/** Leads from a balance to what can be done with it. */
export const CoinPurchaseButton = ({ buttonText, onPress, testID }: CoinPurchaseButtonProps) => (
  <View style={styles.place}>
    <Pressable accessibilityLabel={buttonText} onPress={onPress} testID={testID} style={styles.button}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
        {buttonText}
      </Text>
    </Pressable>
    <Image source={plus} resizeMode="contain" style={styles.plus} />
  </View>
);

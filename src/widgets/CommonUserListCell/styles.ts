import { StyleSheet } from 'react-native';

import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const small = {
  color: colors.greyText.hex,
  fontSize: fontSizes.smallest.pixels,
  fontWeight: fontWeights.regular.numerical,
} as const;

/** Plain styles: no other view is mounted as often as this row. */
export const styles = StyleSheet.create({
  held: { backgroundColor: colors.backgroundGray.hex },
  row: { flexDirection: 'row', paddingVertical: 10 * unit, paddingHorizontal: 6 * unit },
  picture: { alignSelf: 'center', pointerEvents: 'none' },
  column: { flex: 1, marginLeft: 10 * unit, pointerEvents: 'box-none' },
  facts: { marginBottom: 7.25 * unit, pointerEvents: 'none' },
  title: {
    color: colors.darkGray.hex,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
    marginBottom: 1.25 * unit,
  },
  detail: small,
  tweet: { ...small, color: colors.secondaryText.hex, marginTop: 1.25 * unit },
});

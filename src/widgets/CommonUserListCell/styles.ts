import { StyleSheet } from 'react-native';

import { theme } from '@/theme/theme';

const base = theme.sizes.base.pixels;
const { colors, fontSizes, fontWeights } = theme;

const small = {
  color: colors.greyText.hex,
  fontSize: fontSizes.smallest.pixels,
  fontWeight: fontWeights.regular.numerical,
} as const;

/** Plain styles: no other view is mounted as often as this row. */
export const styles = StyleSheet.create({
  held: { backgroundColor: colors.backgroundGray.hex },
  row: { flexDirection: 'row', paddingVertical: 10 * base, paddingHorizontal: 6 * base },
  picture: { alignSelf: 'center', pointerEvents: 'none' },
  column: { flex: 1, marginLeft: 10 * base, pointerEvents: 'box-none' },
  facts: { marginBottom: 7.25 * base, pointerEvents: 'none' },
  title: {
    color: colors.darkGray.hex,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
    marginBottom: 1.25 * base,
  },
  detail: small,
  tweet: { ...small, color: colors.secondaryText.hex, marginTop: 1.25 * base },
});

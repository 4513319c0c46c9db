/*
 * Holds the styles for the list of followed casters, for both the screen and its rows.
 */
import { StyleSheet } from 'react-native';

import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/**
 * The empty part has flex: 1 and so takes the height that is left, which moves the switch to the
 * foot of the screen. In a row, texts does the same with the width beside the portrait, so long
 * names wrap.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white.hex },
  empty: { flex: 1 },
  note: {
    paddingVertical: 4 * unit,
    paddingHorizontal: 10 * unit,
    color: colors.greyText.hex,
    fontSize: fontSizes.smaller.pixels,
  },
  heading: {
    paddingTop: 10 * unit,
    paddingHorizontal: 10 * unit,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7 * unit,
    paddingVertical: 6 * unit,
    paddingHorizontal: 10 * unit,
    borderBottomWidth: 1,
    borderBottomColor: colors.dividerColor.hex,
  },
  texts: { flex: 1, gap: unit },
  name: { fontSize: fontSizes.medium.pixels, fontWeight: fontWeights.bold.numerical },
  more: { color: colors.greyText.hex, fontSize: fontSizes.small.pixels },
  button: {
    marginTop: 2 * unit,
    borderWidth: 1,
    borderColor: colors.quorelPurple.hex,
    borderRadius: 22,
  },
});

/*
 * Holds the measures and colours of the screen and its rows, in multiples of the theme's unit.
 */
import { StyleSheet } from 'react-native';

import { theme, unit } from '@/theme/theme';

const { boxShadow, colors, fontSizes, fontWeights } = theme;

/**
 * Shared by the portrait and its placeholder, so that the picture does not change size when the
 * rows replace the skeleton.
 */
export const pictureSide = 32 * unit;

/**
 * In a line, about may shrink, so long facts give way to the button or the pill beside them. The
 * pill stops at 72 units, and its text, kept to one line, is made smaller to fit. Its background
 * is missing here because it depends on the status and is added by the row. The space around a row
 * is padding, so the press area that fills the row covers it too; as a margin it would not react.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.generalAppBackground.hex },

  row: {
    flexDirection: 'row',
    gap: 6 * unit,
    paddingVertical: 7 * unit,
    paddingHorizontal: 8 * unit,
    backgroundColor: colors.white.hex,
  },
  /** A shade that shows on white, too. */
  held: { backgroundColor: colors.backgroundGray.hex },
  texts: { flex: 1, gap: 2 * unit, justifyContent: 'center' },
  name: {
    color: colors.strongBlack.hex,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  facts: { color: colors.greyText.hex, fontSize: fontSizes.smaller.pixels },
  line: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 3 * unit },
  about: { flexShrink: 1, gap: 2 * unit, alignItems: 'flex-start' },
  date: {
    paddingHorizontal: 5 * unit,
    paddingVertical: 1.5 * unit,
    borderRadius: 6 * unit,
    backgroundColor: colors.paleBlue.hex,
  },
  dateText: { color: colors.secondaryText.hex, fontSize: fontSizes.smaller.pixels },
  status: {
    maxWidth: 72 * unit,
    paddingHorizontal: 5 * unit,
    paddingVertical: 2 * unit,
    borderRadius: 6 * unit,
  },
  statusText: {
    color: colors.white.hex,
    fontSize: fontSizes.smaller.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  feedback: {
    minWidth: 40 * unit,
    paddingHorizontal: 8 * unit,
    backgroundColor: colors.quorelPurple.hex,
    boxShadow: boxShadow.card,
    elevation: 4,
  },
  feedbackText: {
    color: colors.white.hex,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
});

/*
 * Holds the row's styles and the widths that the cell needs as plain numbers. The picture's side,
 * the margin, the gap and the box are constants because they serve both the drawing and the
 * reckoning of the name's width, so one change keeps the two in step. The screen's width is read
 * once, when the module loads, and the widths for names stay as reckoned then.
 */
import { StyleSheet } from 'react-native';

import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const pictureSide = 32 * unit;
const margin = 12 * unit;
/**
 * Margins, picture and gap take 2 * 12 + 32 + 8.5 = 64.5 units. Of what is left, the name gets 72
 * percent less 8 units: on a screen of 164.5 units that is 0.72 * 100 - 8 = 64.
 */
const gap = 8.5 * unit;
/** What the picture, the marks and the date leave of the window. */
const nameWidth = 0.72 * (Layout.screen.width - 2 * margin - pictureSide - gap) - 8 * unit;
/**
 * With its margin the box takes 16 units, which the name loses in a list to choose from: 64
 * becomes 48. The style below uses the width as height too, so the box stays square.
 */
const box = { width: 10 * unit, marginRight: 6 * unit };
/** In a list to choose from, a box stands before the picture. */
export const nameWidths = { plain: nameWidth, toChoose: nameWidth - box.width - box.marginRight };

/** Plain styles: the Talk tab's lists repeat the row hundreds of times. */
export const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 10 * unit, paddingHorizontal: margin },
  officialRow: { backgroundColor: colors.accentYellow.rgba(0.1) },
  held: { opacity: 0.9, backgroundColor: colors.backgroundGray.hex },
  box: { ...box, alignSelf: 'center', height: box.width },
  pin: { position: 'absolute', top: 0, right: 0, width: 9 * unit, height: 9 * unit },
  column: { flex: 1, marginLeft: gap, justifyContent: 'center', gap: 2 * unit },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  names: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 2 * unit },
  title: { flexShrink: 1, color: colors.strongBlack.hex, fontWeight: fontWeights.bold.numerical },
  news: { width: 24 * unit, height: 10 * unit },
  instantDate: { width: 23 * unit, height: 9 * unit },
  official: { width: 8 * unit, height: 8 * unit, tintColor: colors.quorelPurple.hex },
  date: {
    flexShrink: 0,
    marginLeft: 4 * unit,
    color: colors.placeholder.hex,
    fontSize: fontSizes.smallest.pixels,
  },
  preview: { flex: 1 },
  message: { color: colors.placeholder.hex, fontSize: fontSizes.smaller.pixels, lineHeight: 17 },
  more: {
    color: colors.linkBlue.hex,
    fontSize: fontSizes.smaller.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  hello: { flexDirection: 'row', alignItems: 'center', gap: 2 * unit },
  paperPlane: { width: 6 * unit, height: 6.5 * unit },
  helloText: { color: colors.messageListRedText.hex, fontSize: fontSizes.smaller.pixels },
  badge: {
    minWidth: 9 * unit,
    height: 9 * unit,
    marginLeft: 4 * unit,
    paddingHorizontal: 2 * unit,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.quorelPink.hex,
    borderRadius: 4.5 * unit,
  },
  badgeText: {
    color: colors.white.hex,
    fontSize: fontSizes.smallest.pixels - 1,
    fontWeight: fontWeights.bold.numerical,
  },
});

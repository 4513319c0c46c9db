/*
 * Styles of the reminder modal, with sizes in theme units so that they scale together. The two day
 * buttons, the news heading and the lines of news share one row layout.
 */
import { StyleSheet } from 'react-native';

import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/**
 * Spread into day and heading and used as it is for line, so a change here moves all three.
 */
const row = { flexDirection: 'row', alignItems: 'center', gap: 4 * unit } as const;
const bold = fontWeights.bold.numerical;

/**
 * The card may shrink, which leaves its scroll view to scroll when the news doesn't fit. Radii of
 * half the height make round ends: 12.5 for a day button 25 high, 6 for a badge 12 high. The badge
 * has a least width, not a fixed one, so it grows with longer counts. The close button is a fixed
 * 44 wide and high, whatever the unit.
 */
export const styles = StyleSheet.create({
  card: { width: '86%', maxWidth: 180 * unit, flexShrink: 1, overflow: 'hidden', borderRadius: 10 * unit },
  content: { gap: 5 * unit, padding: 10 * unit, paddingBottom: 4 * unit },
  picture: { alignSelf: 'center', width: 90 * unit, height: 50 * unit },
  title: {
    color: colors.white.hex,
    fontSize: fontSizes.sLargest.pixels,
    fontWeight: bold,
    textAlign: 'center',
  },
  icon: { width: 12 * unit, height: 12 * unit },

  day: {
    ...row,
    minHeight: 25 * unit,
    paddingHorizontal: 7 * unit,
    borderRadius: 12.5 * unit,
    backgroundColor: colors.white.hex,
  },
  dayText: {
    flex: 1,
    color: colors.appointmentRemindsStatusBlack.hex,
    fontSize: fontSizes.medium.pixels,
    fontWeight: bold,
  },
  badge: {
    minWidth: 12 * unit,
    height: 12 * unit,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 3 * unit,
    borderRadius: 6 * unit,
    backgroundColor: colors.badgeRed.hex,
  },
  badgeText: { color: colors.white.hex, fontSize: fontSizes.small.pixels, fontWeight: bold },

  heading: { ...row, marginTop: 3 * unit },
  headingText: { flex: 1, color: colors.white.hex, fontSize: fontSizes.medium.pixels, fontWeight: bold },
  news: { gap: 5 * unit, padding: 7 * unit, borderRadius: 8 * unit, backgroundColor: colors.white.hex },
  line: row,
  lineText: { flex: 1, color: colors.appointmentRemindsStatusBlack.hex, fontSize: fontSizes.small.pixels },

  close: { width: 44, height: 44, marginTop: 4 * unit, alignItems: 'center', justifyContent: 'center' },
  closeIcon: { width: 16 * unit, height: 16 * unit },
});

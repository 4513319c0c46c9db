import { StyleSheet } from 'react-native';

import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;
const bold = fontWeights.bold.numerical;

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white.hex },

  types: {
    flexDirection: 'row',
    margin: 8 * unit,
    borderRadius: 11 * unit,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.dividerColor.hex,
  },
  type: { flex: 1, minHeight: 22 * unit, alignItems: 'center', justifyContent: 'center' },
  typeGround: StyleSheet.absoluteFill,
  typeText: { color: colors.blackPrimary.hex, fontSize: fontSizes.small.pixels },
  selectedText: { color: colors.white.hex, fontWeight: bold },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4 * unit,
    paddingHorizontal: 10 * unit,
    paddingBottom: 4 * unit,
  },
  title: { flexShrink: 1, fontSize: fontSizes.medium.pixels, fontWeight: bold },
  updated: { color: colors.greyText.hex, fontSize: fontSizes.smallest.pixels },

  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 30 * unit,
    paddingHorizontal: 8 * unit,
    borderBottomWidth: 1,
    borderBottomColor: colors.dividerColor.hex,
  },
  greatRow: { paddingVertical: 6 * unit },
  ownGround: { backgroundColor: colors.liveRankingListSelected.hex },
  who: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 * unit, paddingVertical: 3 * unit },
  rank: { minWidth: 16 * unit, fontSize: fontSizes.medium.pixels, fontWeight: bold, textAlign: 'center' },
  ring: { padding: unit, borderRadius: 23 * unit },
  medal: { width: 10 * unit, height: 10 * unit },
  greatMedal: { width: 15 * unit, height: 15 * unit },
  atTop: { position: 'absolute', left: 0, top: 0 },
  atBottom: { position: 'absolute', left: 0, bottom: 0 },
  // As wide as the great ones above it, so that the names stand in one line.
  inColumn: { marginHorizontal: 2.5 * unit },
  line: { flex: 1, fontSize: fontSizes.small.pixels },
  hidden: { color: colors.greyText.hex },
  eye: { width: 9 * unit, height: 9 * unit },
  bell: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  bellIcon: { width: 13 * unit, height: 13 * unit },
  empty: { padding: 16 * unit, color: colors.greyText.hex, textAlign: 'center' },

  own: {
    gap: 3 * unit,
    paddingVertical: 6 * unit,
    paddingHorizontal: 10 * unit,
    backgroundColor: colors.white.hex,
    boxShadow: theme.boxShadow.card,
    elevation: 12,
  },
  ownRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  ownTitle: { fontSize: fontSizes.medium.pixels, fontWeight: bold },
  ownDetail: { color: colors.greyText.hex, fontSize: fontSizes.small.pixels },
  badge: { paddingVertical: 2 * unit, paddingHorizontal: 7 * unit, borderRadius: 10 * unit },
  badgeText: { color: colors.darkGray.hex, fontSize: fontSizes.small.pixels, fontWeight: bold },
});

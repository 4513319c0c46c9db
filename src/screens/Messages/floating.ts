import { StyleSheet } from 'react-native';

import { theme, unit } from '@/theme/theme';

const height = 44;
const gap = 5 * unit;

/** What floats over the lists of the Talk tab: quiet shapes, one below the other. */
export const floating = StyleSheet.create({
  place: { position: 'absolute', right: 8 * unit, bottom: gap, alignItems: 'flex-end', gap },
  pill: {
    minHeight: height,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4 * unit,
    paddingHorizontal: 7 * unit,
    borderRadius: height / 2,
    backgroundColor: theme.colors.white.hex,
    boxShadow: theme.boxShadow.card,
    elevation: 4,
  },
  label: {
    color: theme.colors.blackPrimary.hex,
    fontSize: theme.fontSizes.smaller.pixels,
    fontWeight: theme.fontWeights.medium.numerical,
  },
});

/** So much of a list's end they would cover. */
export const roomBelow = (count: number): number => count * (height + gap) + gap;

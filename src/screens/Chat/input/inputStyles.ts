import { StyleSheet } from 'react-native';

import { theme, unit } from '@/theme/theme';

const { colors, fontSizes } = theme;

export const inputStyles = StyleSheet.create({
  bar: {
    paddingHorizontal: 2 * unit,
    paddingVertical: 3 * unit,
    borderTopWidth: 1,
    borderTopColor: colors.chatInputBorder.hex,
    backgroundColor: colors.white.hex,
  },
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  input: {
    flex: 1,
    minHeight: 44,
    maxHeight: 100 * unit,
    paddingHorizontal: 7 * unit,
    paddingVertical: 5 * unit,
    borderRadius: 22,
    lineHeight: 22,
    backgroundColor: colors.searchTextInput.hex,
  },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 12 * unit, height: 12 * unit },

  attachRow: { flexDirection: 'row', justifyContent: 'center', marginTop: 5 * unit },
  attachItem: { flex: 1, minHeight: 44, alignItems: 'center', paddingVertical: 2 * unit },
  attachIcon: { width: 15 * unit, height: 15 * unit },
  attachLabel: {
    marginTop: 2 * unit,
    color: colors.secondaryText.hex,
    fontSize: fontSizes.smallest.pixels,
    textAlign: 'center',
  },
});

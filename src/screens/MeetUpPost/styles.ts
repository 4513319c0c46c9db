import { StyleSheet } from 'react-native';

import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white.hex },
  content: { padding: 10 * unit, paddingBottom: 24 * unit },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6 * unit },
  chip: {
    paddingHorizontal: 6 * unit,
    paddingVertical: 2 * unit,
    borderWidth: 1,
    borderRadius: 4 * unit,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  field: { marginTop: 10 * unit },
  submit: { marginTop: 4 * unit },
  center: { textAlign: 'center' },
  notesTitle: {
    marginTop: 14 * unit,
    color: colors.secondaryText.hex,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  failure: { flex: 1, justifyContent: 'center', backgroundColor: colors.white.hex },
});

export const noteStyle = {
  marginTop: 5 * unit,
  color: colors.greyText.hex,
  fontSize: fontSizes.smaller.pixels,
  lineHeight: 9 * unit,
};

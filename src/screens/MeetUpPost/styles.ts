import { StyleSheet } from 'react-native';

import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const styles = StyleSheet.create({
  screen: { flex: 1 },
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
  failure: { flex: 1, justifyContent: 'center', backgroundColor: colors.white.hex },
});

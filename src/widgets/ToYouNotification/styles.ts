/*
 * Lays out the row of a received like, and decides which parts of it can be touched. With "none" a
 * view and all within it let touches through to the pressable below; with "box-none" only the view
 * itself does, and its children still take theirs. Changing either can make parts of the row dead
 * to presses or cover the buttons, so containers of buttons need "box-none".
 */
import { StyleSheet } from 'react-native';

import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/**
 * Exported on its own because the portrait takes its side as a prop, not from a style.
 */
export const photoSize = 30 * unit;

/** Plain styles: a popular member has hundreds of these rows. */
export const styles = StyleSheet.create({
  row: { paddingVertical: 7 * unit, borderTopWidth: 1, borderTopColor: colors.brightGray.hex },
  held: { backgroundColor: colors.backgroundGray.hex },
  line: { flexDirection: 'row', pointerEvents: 'box-none' },
  photo: { pointerEvents: 'none' },
  column: { flex: 1, marginLeft: 6 * unit, pointerEvents: 'box-none' },
  status: { flexDirection: 'row', pointerEvents: 'none' },
  statusText: {
    flex: 1,
    color: colors.blackPrimary.hex,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
    lineHeight: 10 * unit,
  },
  when: { alignItems: 'flex-end', maxWidth: '36%', marginLeft: 4 * unit },
  new: { width: 17 * unit, height: 8 * unit, marginBottom: unit },
  timestamp: {
    color: colors.greyText.hex,
    fontSize: fontSizes.smallest.pixels,
    lineHeight: 8 * unit,
    textAlign: 'right',
  },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4 * unit,
    marginTop: 4 * unit,
    pointerEvents: 'box-none',
  },
  action: { flexShrink: 1, minWidth: 55 * unit },
  message: {
    marginTop: 5 * unit,
    padding: 6 * unit,
    borderRadius: 6 * unit,
    backgroundColor: colors.backgroundColorPrivateMessage.hex,
    pointerEvents: 'none',
  },
  messageHeader: {
    marginBottom: 2 * unit,
    color: colors.quorelPurple.hex,
    fontSize: fontSizes.smaller.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  messageText: { color: colors.blackPrimary.hex, fontSize: fontSizes.small.pixels, lineHeight: 10 * unit },
});

/*
 * Holds the cropper's looks: a dark screen with a header, the stage for the photo, and round tools
 * below. The veil is drawn as one box with a huge half transparent border, whose empty middle
 * shows the photo clearly, and the stage cuts off what reaches beyond it.
 */
import { Platform, StyleSheet, type ViewStyle } from 'react-native';

import { theme } from '@/theme/theme';

const { colors } = theme;

/** How far the veil reaches around the frame: further than any screen. */
export const veil = 1200;

/**
 * For the lines that divide the frame into thirds, fainter than its own border.
 */
const hairline = colors.white.rgba(0.4);

/**
 * `upright` and `level` are boxes over the middle third, and two borders of each give the four
 * lines. Both header actions share a least width, which helps to keep the title centred between
 * them.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.nearlyBlack.hex },
  header: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: 8,
    paddingVertical: 4,
  },
  action: { minWidth: 88, minHeight: 44, paddingHorizontal: 12, justifyContent: 'center' },
  atEnd: { alignItems: 'flex-end' },
  actionText: { color: colors.white.hex, fontSize: 16, lineHeight: 22 },
  done: { fontWeight: '700' },
  title: {
    flex: 1,
    color: colors.white.hex,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '600',
    textAlign: 'center',
  },
  room: { flex: 1 },
  picture: { position: 'absolute' },
  stage: {
    flex: 1,
    overflow: 'hidden',
    // A finger on the picture moves the picture, never the page.
    ...(Platform.OS === 'web' &&
      ({ touchAction: 'none', cursor: 'grab', userSelect: 'none' } as object as ViewStyle)),
  },
  veil: { position: 'absolute', borderWidth: veil, borderColor: colors.nearlyBlack.rgba(0.68) },
  frame: { flex: 1, borderWidth: 2, borderColor: colors.white.hex },
  thirds: { position: 'absolute', borderColor: hairline },
  upright: { left: '33.3%', right: '33.3%', top: 0, bottom: 0, borderLeftWidth: 1, borderRightWidth: 1 },
  level: { top: '33.3%', bottom: '33.3%', left: 0, right: 0, borderTopWidth: 1, borderBottomWidth: 1 },
  tools: { zIndex: 1, flexDirection: 'row', justifyContent: 'center', gap: 20, paddingTop: 16 },
  tool: {
    width: 52,
    height: 52,
    borderRadius: 26,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white.rgba(0.14),
  },
  pressed: { backgroundColor: colors.white.rgba(0.3) },
  icon: { width: 24, height: 24 },
});

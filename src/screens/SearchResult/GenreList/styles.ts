import { StyleSheet } from 'react-native';

import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;
const { width } = Layout.screen;

/** Both cards in points; the skeletons take the same room. */
export const cardSize = {
  featured: { width: 0.64 * width, height: 0.36 * width, borderRadius: 4 * unit },
  plain: { width: 0.455 * width, height: 0.455 * width, borderRadius: 5 * unit },
};

export const textMargin = 5 * unit;

const lockWidth = 8 * unit;
const lockMargin = 2 * unit;
/** What a lock beside the name takes. */
export const lockRoom = lockWidth + lockMargin;

/** White texts stand on pictures of any brightness. */
const onPicture = {
  color: colors.white.hex,
  textShadowColor: colors.strongBlack.rgba(0.7),
  textShadowRadius: 2 * unit,
};

export const styles = StyleSheet.create({
  card: { overflow: 'hidden', backgroundColor: colors.paleGray.hex },
  fill: { ...StyleSheet.absoluteFill },
  cell: { width: '100%', alignItems: 'center', marginTop: 6 * unit },
  texts: { flex: 1, justifyContent: 'flex-end', padding: textMargin },
  nameRow: { flexDirection: 'row', alignItems: 'center' },
  centred: { justifyContent: 'center' },
  name: {
    ...onPicture,
    flexShrink: 1,
    fontWeight: fontWeights.bold.numerical,
  },
  lock: { width: lockWidth, height: (lockWidth * 54) / 49, marginLeft: lockMargin },
  description: { ...onPicture, marginTop: unit, fontSize: fontSizes.smaller.pixels },
  centredText: { textAlign: 'center' },
  registered: { position: 'absolute', top: 0, left: 6 * unit, width: 22 * unit, height: 24 * unit },
  strip: { flexGrow: 0 },
  stripContent: { gap: 5 * unit, paddingHorizontal: 6 * unit },
  titleRow: { flexDirection: 'row', alignItems: 'center', minHeight: 44, marginTop: 4 * unit },
  title: {
    marginLeft: 6 * unit,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  question: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  questionIcon: { width: 9 * unit, height: 9 * unit },
  // The button to the member's own tags lies over the end.
  content: { paddingBottom: 36 * unit },
  skeletons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around' },
});

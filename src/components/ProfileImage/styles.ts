import { StyleSheet, type ImageStyle } from 'react-native';

import { theme, unit } from '@/theme/theme';

const { bold } = theme.fontWeights;

export const styles = StyleSheet.create({
  wrapper: { overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
  // Shows until the picture covers it.
  awaited: { backgroundColor: theme.colors.lightGray.hex },
  vipFrame: { width: '100%', height: '100%', padding: unit * 2.5, borderRadius: unit * 6 },
  topLeftCard: { position: 'absolute', top: unit * 8, left: unit * 6, width: unit * 8, height: unit * 8 },
  overlay: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    padding: unit * 3,
  },
  overlayText: {
    color: theme.colors.white.hex,
    fontSize: unit * 8,
    fontWeight: bold.numerical,
    textAlign: 'center',
    // Bright photos stay bright when they are blurred.
    textShadowColor: theme.colors.strongBlack.hex,
    textShadowRadius: unit * 4,
  },
  newUser: { position: 'absolute', left: unit * 0.25, top: 0, width: unit * 18, height: unit * 24 },
  raised: { top: unit * -2 },
  strip: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    padding: unit * 3,
    backgroundColor: theme.colors.lightBlur.hex,
  },
  stripText: { color: theme.colors.white.hex, fontSize: unit * 7, fontWeight: bold.numerical },
});

const flagOf = (scale: number): ImageStyle => ({
  position: 'absolute',
  top: 0,
  right: unit * 6 * scale,
  width: unit * 18 * scale,
  height: unit * 27.5 * scale,
});
const flags = StyleSheet.create({ full: flagOf(1), small: flagOf(2 / 3) });

/** Flags shrink where three pictures share a row. */
export const flagScale = (numColumns: number): ImageStyle => (numColumns === 3 ? flags.small : flags.full);

interface Shape extends Pick<
  ImageStyle,
  | 'borderTopLeftRadius'
  | 'borderTopRightRadius'
  | 'borderBottomLeftRadius'
  | 'borderBottomRightRadius'
  | 'borderColor'
> {
  width?: number;
  height?: number;
}

const makeShape = ({ width, height, ...picture }: Shape) => {
  const isBordered = picture.borderColor !== theme.colors.transparent.hex;
  return StyleSheet.create({
    box: { width, height },
    strip: {
      borderBottomLeftRadius: picture.borderBottomLeftRadius,
      borderBottomRightRadius: picture.borderBottomRightRadius,
    },
    picture: { ...picture, borderWidth: isBordered ? unit * 0.25 : 0 },
  });
};
const shapes = new Map<string, ReturnType<typeof makeShape>>();

/** Pictures come in few shapes, and a grid draws registered styles far quicker than fresh ones. */
export function shapeOf(shape: Shape) {
  const key = Object.values(shape).join();
  const known = shapes.get(key) ?? makeShape(shape);
  shapes.set(key, known);
  return known;
}

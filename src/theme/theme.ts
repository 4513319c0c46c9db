import { Platform } from 'react-native';

import { palette } from './colors';

export type ColorName = keyof typeof palette;

interface ThemeColor {
  readonly hex: string;
  readonly name: string;
  /** The same colour with this opacity, as a string that animations can interpolate. */
  readonly rgba: (opacity: number) => string;
}

const toColor = (name: ColorName): ThemeColor => {
  const hex: string = palette[name];
  const channels = [1, 3, 5].map((start) => parseInt(hex.slice(start, start + 2), 16)).join(', ');
  return {
    hex,
    name: name === 'transparent' ? 'transparent' : hex,
    rgba: (opacity) => `rgba(${channels}, ${opacity})`,
  };
};

const colors = Object.fromEntries(
  (Object.keys(palette) as ColorName[]).map((name) => [name, toColor(name)]),
) as unknown as Readonly<Record<ColorName, ThemeColor>>;

/**
 * The system's own typeface, which falls back to its Japanese one glyph by glyph. Each name stands alone,
 * without commas or quotes, because it goes both into `font-family` declarations and `fontFamily` keys.
 */
const family = (android: string) => Platform.select({ android, default: 'System' });
const hiragino = (ios: string) => Platform.select({ ios, android: 'sans-serif', default: 'System' });

const fontWeights = {
  light: { numerical: '300', fontName: family('sans-serif-light') },
  regular: { numerical: '400', fontName: family('sans-serif') },
  medium: { numerical: '500', fontName: family('sans-serif-medium') },
  bold: { numerical: '700', fontName: family('sans-serif'), name: 'bold' },
  moreBold: { numerical: '800', fontName: family('sans-serif') },
  black: { numerical: '900', fontName: family('sans-serif-black') },
  hiragino: { fontName: hiragino('HiraginoSans-W3') },
  hiraginoBold: { numerical: '600', fontName: hiragino('HiraginoSans-W6') },
} as const;

const fontSizes = {
  smallest: { pixels: 11 },
  smaller: { pixels: 12 },
  small: { pixels: 14 },
  medium: { pixels: 16 },
  large: { pixels: 18 },
  sLargest: { pixels: 20 },
  larger: { pixels: 22 },
  largest: { pixels: 28 },
} as const;

/** Without spread, which phones can't draw. Pair each with `elevation`, or Android shows none. */
const boxShadow = {
  general: '0px 2px 8px rgba(36, 28, 48, 0.12)',
  card: '0px 6px 18px rgba(36, 28, 48, 0.1)',
  white: '0px 0px 8px rgba(255, 255, 255, 0.7)',
  searchButton: '0px 4px 12px rgba(122, 59, 208, 0.32)',
} as const;

/** The base unit in points: a button of 25 units is 50 points high. */
export const unit = 2;

export const theme = {
  sizes: { base: { pixels: unit } },
  colors,
  fontWeights,
  fontSizes,
  boxShadow,
} as const;

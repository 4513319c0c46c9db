import type { TextProps, TextStyle } from 'react-native';

/** For titles, labels and centred texts of a few lines: none ends with a single letter, and no Japanese word is broken. */
export const balanced = {
  textBreakStrategy: 'balanced',
  lineBreakStrategyIOS: 'push-out',
} satisfies TextProps;

/** The browser's way to the same, which `Text` adds. */
export const balancedStyle = {
  textWrap: 'balance',
  wordBreak: 'auto-phrase',
  // A phrase that is wider than its place breaks all the same.
  overflowWrap: 'anywhere',
} as TextStyle;

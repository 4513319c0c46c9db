import type { TextProps, TextStyle } from 'react-native';

/** For centred texts of a few lines: none ends with a single letter. The style is the browser's way. */
export const balancedStyle = {
  textWrap: 'balance',
  wordBreak: 'auto-phrase',
  // A phrase that is wider than its place breaks all the same.
  overflowWrap: 'anywhere',
} as TextStyle;

export const balanced = {
  textBreakStrategy: 'balanced',
  lineBreakStrategyIOS: 'push-out',
  style: balancedStyle,
} satisfies TextProps;

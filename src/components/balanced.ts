import type { TextProps, TextStyle } from 'react-native';

/** For centred texts of a few lines: none ends with a single letter. The style is the browser's way. */
export const balancedStyle = { textWrap: 'balance', wordBreak: 'auto-phrase' } as TextStyle;

export const balanced = {
  textBreakStrategy: 'balanced',
  lineBreakStrategyIOS: 'push-out',
  style: balancedStyle,
} satisfies TextProps;

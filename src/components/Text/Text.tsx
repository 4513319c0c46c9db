import { Text as NativeText, StyleSheet, type TextProps } from 'react-native';

import { balancedStyle } from '@/components/balanced';
import { useFollowsDeviceTextSize } from '@/components/textSize';
import { theme } from '@/theme/theme';

const styles = StyleSheet.create({
  text: {
    color: theme.colors.primaryText.hex,
    fontFamily: theme.fontWeights.regular.fontName,
    fontSize: theme.fontSizes.small.pixels,
  },
});

/** The text on which every styled text is built; what a style leaves open is decided here. */
export function Text({ style, ...props }: TextProps) {
  return (
    <NativeText
      allowFontScaling={useFollowsDeviceTextSize()}
      {...props}
      style={[styles.text, props.textBreakStrategy === 'balanced' && balancedStyle, style]}
    />
  );
}

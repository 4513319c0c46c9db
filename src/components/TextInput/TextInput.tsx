import { Platform, TextInput as NativeTextInput, StyleSheet, type TextInputProps } from 'react-native';
import type { ComponentRef, Ref } from 'react';

import { useFollowsDeviceTextSize } from '@/components/textSize';
import { theme } from '@/theme/theme';

const styles = StyleSheet.create({
  input: {
    color: theme.colors.primaryText.hex,
    fontFamily: theme.fontWeights.regular.fontName,
    fontSize: theme.fontSizes.medium.pixels,
    // Of the ring that browsers draw around the field in use.
    outlineColor: theme.colors.quorelPurple.hex,
    outlineOffset: -1,
  },
});

const stop = (event: { stopPropagation: () => void }) => event.stopPropagation();
/** In a browser, the click would go on to the surface around the form, which closes the keyboard. */
const ownPress = Platform.OS === 'web' ? { onClick: stop } : undefined;

export type InputHandle = ComponentRef<typeof NativeTextInput>;

/** The text field on which every input is built. */
export function TextInput({ style, ref, ...props }: TextInputProps & { ref?: Ref<InputHandle> }) {
  return (
    <NativeTextInput
      allowFontScaling={useFollowsDeviceTextSize()}
      placeholderTextColor={theme.colors.placeholder.hex}
      selectionColor={theme.colors.quorelPurple.hex}
      {...ownPress}
      {...props}
      ref={ref}
      style={[styles.input, style]}
    />
  );
}

import {
  Platform,
  TextInput as NativeTextInput,
  StyleSheet,
  type FocusEvent,
  type TextInputProps,
} from 'react-native';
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

const isInBrowser = Platform.OS === 'web';

const stop = (event: { stopPropagation: () => void }) => event.stopPropagation();
/** In a browser, the click would go on to the surface around the form, which closes the keyboard. */
const ownPress = isInBrowser ? { onClick: stop } : undefined;

interface BrowserField {
  value: string;
  selectionEnd: number;
  setSelectionRange: (start: number, end: number) => void;
}
const entered = new WeakSet<BrowserField>();

/** Browsers put the caret before the words with which a field of several lines opens. A press sets it afterwards. */
function goBehindText({ target }: FocusEvent): void {
  const field = target as unknown as BrowserField;
  // Whoever comes back finds the caret where it was.
  if (entered.has(field)) return;
  entered.add(field);
  // A held finger has chosen a word before browsers tell of the focus.
  if (field.selectionEnd === 0) field.setSelectionRange(field.value.length, field.value.length);
}

export type InputHandle = ComponentRef<typeof NativeTextInput>;

/** The text field on which every input is built. */
export function TextInput({ style, ref, onFocus, ...props }: TextInputProps & { ref?: Ref<InputHandle> }) {
  return (
    <NativeTextInput
      allowFontScaling={useFollowsDeviceTextSize()}
      placeholderTextColor={theme.colors.placeholder.hex}
      selectionColor={theme.colors.quorelPurple.hex}
      {...ownPress}
      {...props}
      ref={ref}
      onFocus={(event) => {
        if (isInBrowser && props.multiline) goBehindText(event);
        onFocus?.(event);
      }}
      style={[styles.input, style]}
    />
  );
}

import { useState, type Ref } from 'react';
import { useController, type Control, type FieldValues } from 'react-hook-form';
import { StyleSheet, type TextInputProps } from 'react-native';

import { TextInput, type InputHandle } from '@/components/TextInput/TextInput';
import { theme } from '@/theme/theme';

/** Of a form of any shape: its options alone bind the library's type to one form. */
// oxlint-disable-next-line typescript/no-explicit-any -- see above
type AnyControl = Omit<Control<any>, '_options'>;

export interface InputProps extends Omit<TextInputProps, 'value'> {
  control: AnyControl;
  name: string;
  inputRef?: Ref<InputHandle>;
}

const purple = theme.colors.quorelPurple.hex;
const styles = StyleSheet.create({
  input: { minHeight: 44 },
  // Of the border or the line that a caller gives the field.
  inUse: { borderColor: purple, borderBottomColor: purple },
});

/** A text field bound to a form. Only the field itself is drawn again at a keystroke. */
export function InputWithoutBorder({
  control,
  name,
  inputRef,
  defaultValue,
  onFocus,
  onBlur,
  onChangeText,
  style,
  ...props
}: InputProps) {
  const [isInUse, setInUse] = useState(false);
  const { field } = useController<FieldValues>({ control: control as Control, name, defaultValue });
  return (
    <TextInput
      {...props}
      ref={inputRef}
      accessibilityLabel={props.accessibilityLabel ?? props.placeholder}
      value={field.value ?? ''}
      onChangeText={(text) => {
        field.onChange(text);
        onChangeText?.(text);
      }}
      onFocus={(event) => {
        setInUse(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setInUse(false);
        field.onBlur();
        onBlur?.(event);
      }}
      style={[styles.input, style, isInUse && styles.inUse]}
    />
  );
}

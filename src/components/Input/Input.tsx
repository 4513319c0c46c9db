import { StyleSheet } from 'react-native';

import { InputWithoutBorder, type InputProps } from '@/components/InputWithoutBorder/InputWithoutBorder';
import { theme } from '@/theme/theme';

const styles = StyleSheet.create({
  border: {
    borderWidth: 1,
    borderColor: theme.colors.textBorder.hex,
    borderRadius: 8,
    paddingHorizontal: 12,
  },
  readOnly: { color: theme.colors.greyText.hex, backgroundColor: theme.colors.backgroundGray.hex },
  lines: { paddingVertical: 10, lineHeight: 24 },
});

/** A text field bound to a form, with a border. */
export const Input = ({ style, ...props }: InputProps) => (
  <InputWithoutBorder
    numberOfLines={props.multiline ? 3 : undefined}
    {...props}
    style={[
      styles.border,
      props.multiline && styles.lines,
      props.editable === false && styles.readOnly,
      style,
    ]}
  />
);

import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { balanced } from '@/components/balanced';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme } from '@/theme/theme';

export interface TextButtonProps {
  text: string;
  textColor?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Of the letters; medium otherwise. */
  size?: number;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  button: { minHeight: 44, minWidth: 44, alignItems: 'center', justifyContent: 'center' },
  text: {
    fontWeight: theme.fontWeights.bold.numerical,
    fontSize: theme.fontSizes.medium.pixels,
    textAlign: 'center',
  },
});

/** A button that is nothing but its text. */
export function TextButton({
  text,
  textColor,
  onPress,
  disabled = false,
  size,
  testID,
  style,
}: TextButtonProps) {
  const color = textColor ?? theme.colors[disabled ? 'greyText' : 'quorelPurple'].hex;
  return (
    <Pressable
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={[styles.button, style]}
    >
      <Text {...balanced} style={[styles.text, { color }, size !== undefined && { fontSize: size }]}>
        {text}
      </Text>
    </Pressable>
  );
}

import { StyleSheet, type TextProps } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';

export interface LinkTextProps extends TextProps {
  showUnderline?: boolean;
}

const styles = StyleSheet.create({
  underlined: { textDecorationLine: 'underline' },
  plain: { textDecorationLine: 'none' },
});

/** A line of text has less height than a finger needs. */
const hitSlop = { top: 12, bottom: 12, left: 8, right: 8 };

/** Text that can be pressed. A style given to it is the text's. */
export const LinkText = ({ onPress, testID, showUnderline = true, style, ...props }: LinkTextProps) => (
  <Pressable accessibilityRole="link" onPress={onPress} testID={testID} hitSlop={hitSlop}>
    <Text {...props} style={[showUnderline ? styles.underlined : styles.plain, style]} />
  </Pressable>
);

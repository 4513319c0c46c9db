import type { ReactNode } from 'react';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { chosenState, pressedStyle } from '@/components/pressed';

export interface RoundButtonProps {
  children?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  /** Read by callers' styles. */
  selected?: boolean;
  accessibilityLabel?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  button: { minHeight: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.4 },
});

/** A rounded button whose content the caller lays out. */
export function RoundButton({
  children,
  onPress,
  disabled = false,
  selected,
  accessibilityLabel,
  testID,
  style,
}: RoundButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-disabled={disabled}
      {...chosenState(selected)}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={pressedStyle([styles.button, style, disabled && styles.disabled], disabled)}
    >
      {children}
    </Pressable>
  );
}

import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';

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
      accessibilityLabel={accessibilityLabel}
      aria-disabled={disabled}
      chosen={selected}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={[styles.button, style, disabled && styles.disabled]}
    >
      {children}
    </Pressable>
  );
}

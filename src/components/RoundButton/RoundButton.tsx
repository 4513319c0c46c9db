import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';

export interface RoundButtonProps {
  children?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  /** Takes no other press while one is being worked on, and isn't dimmed: the caller shows a spinner in it. */
  loading?: boolean;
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
  loading = false,
  selected,
  accessibilityLabel,
  testID,
  style,
}: RoundButtonProps) {
  const isIdle = disabled || loading;
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      aria-disabled={isIdle}
      aria-busy={loading}
      chosen={selected}
      disabled={isIdle}
      onPress={onPress}
      testID={testID}
      style={[styles.button, style, disabled && styles.disabled]}
    >
      {children}
    </Pressable>
  );
}

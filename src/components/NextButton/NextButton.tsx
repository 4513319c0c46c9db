/*
 * Draws a pill-shaped button whose text gives way to a spinner while it is loading. Disabled and
 * loading both block the press, but only disabled changes the colours. The text remains the
 * accessibility label throughout, so a reading voice can still name the button when the spinner
 * has taken its place.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { balanced } from '@/components/balanced';
import { Pressable } from '@/components/Pressable/Pressable';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

export interface NextButtonProps {
  /** The visible label. */
  children: string;
  title?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Shows that the press is being worked on, and takes no other. */
  loading?: boolean;
  /** A second choice beside the primary one. */
  outlined?: boolean;
  testID?: string;
  /**
   * Laid over the button's own look but under the disabled one, so a background set here can't
   * hide that the button is disabled.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * Later styles win, so the order in the arrays below matters: a button both outlined and disabled
 * gets the disabled border, ground and text. The radius is half of `minHeight`, 12.5 to 25 units,
 * which rounds the ends fully at that height; a longer label makes the button grow.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: unit * 25,
    borderRadius: unit * 12.5,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: unit * 10,
    paddingVertical: unit * 3,
    backgroundColor: theme.colors.quorelPurple.hex,
  },
  outlined: {
    borderWidth: 1,
    borderColor: theme.colors.quorelPurple.hex,
    backgroundColor: theme.colors.white.hex,
  },
  outlinedText: { color: theme.colors.quorelPurple.hex },
  disabled: { borderColor: theme.colors.disabled.hex, backgroundColor: theme.colors.disabled.hex },
  disabledText: { color: theme.colors.secondaryText.hex },
  text: {
    color: theme.colors.white.hex,
    fontSize: theme.fontSizes.medium.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
    textAlign: 'center',
  },
});

/** The one primary action of a form or a step, or an outlined one beside it. */
export function NextButton({
  children,
  onPress,
  disabled = false,
  loading = false,
  outlined = false,
  testID,
  style,
}: NextButtonProps) {
  // Both cases are announced as disabled; `aria-busy` is what tells loading from the other.
  const idle = disabled || loading;
  return (
    <Pressable
      accessibilityLabel={children}
      aria-disabled={idle}
      aria-busy={loading}
      disabled={idle}
      onPress={onPress}
      testID={testID}
      style={[styles.button, outlined && styles.outlined, style, disabled && styles.disabled]}
    >
      {loading ? (
        <Spinner color={(outlined ? theme.colors.quorelPurple : theme.colors.white).hex} />
      ) : (
        <Text
          {...balanced}
          style={[styles.text, outlined && styles.outlinedText, disabled && styles.disabledText]}
        >
          {children}
        </Text>
      )}
    </Pressable>
  );
}

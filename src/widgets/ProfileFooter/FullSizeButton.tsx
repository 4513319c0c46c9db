import { StyleSheet } from 'react-native';

import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme, unit, type ColorName } from '@/theme/theme';

const { colors, fontSizes, fontWeights, boxShadow } = theme;

const styles = StyleSheet.create({
  button: {
    alignSelf: 'stretch',
    minHeight: 25 * unit,
    borderRadius: 12.5 * unit,
    marginHorizontal: 24,
    boxShadow: boxShadow.general,
    elevation: 6,
  },
  text: { fontSize: fontSizes.medium.pixels, fontWeight: fontWeights.bold.numerical },
});

/** The text, its colour and the ground of each. */
const looks = {
  message: ['Message', 'white', 'quorelPurple'],
  match: ['Match', 'white', 'quorelPink'],
  directMessage: ['DirectMessageFullWidth', 'blackPrimary', 'online'],
} as const satisfies Record<string, readonly [string, ColorName, ColorName]>;

interface FullSizeButtonProps {
  kind: keyof typeof looks;
  disabled: boolean;
  loading: boolean;
  onPress: () => void;
}

/** The one step that is left between two members. */
export function FullSizeButton({ kind, disabled, loading, onPress }: FullSizeButtonProps) {
  const [key, textColor, ground] = looks[kind];
  const text = t(`profileDetail.buttons.${key}`);
  const color = colors[textColor].hex;
  return (
    <RoundButton
      accessibilityLabel={text}
      disabled={disabled || loading}
      onPress={onPress}
      style={[styles.button, { backgroundColor: colors[ground].hex }]}
    >
      {loading ? <Spinner color={color} /> : <Text style={[styles.text, { color }]}>{text}</Text>}
    </RoundButton>
  );
}

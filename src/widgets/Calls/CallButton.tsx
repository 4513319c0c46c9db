import { StyleSheet, type ImageSourcePropType } from 'react-native';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const styles = StyleSheet.create({
  button: { alignItems: 'center', minWidth: 44 },
  label: {
    marginTop: 3 * unit,
    color: theme.colors.white.hex,
    fontSize: theme.fontSizes.smaller.pixels,
    textAlign: 'center',
  },
});

interface CallButtonProps {
  source: ImageSourcePropType;
  /** Of the round picture, in points. */
  size: number;
  label: string;
  /** The words are only for those who don't see the picture. */
  isLabelHidden?: boolean;
  /** For one that is on or off. */
  isOn?: boolean;
  onPress: () => void;
}

/** A round button on the dark ground of a call, with words below it. */
export const CallButton = ({ source, size, label, isLabelHidden, isOn, onPress }: CallButtonProps) => (
  <Pressable accessibilityLabel={label} chosen={isOn} onPress={onPress} style={styles.button}>
    <Image source={source} style={{ width: size, height: size }} />
    {!isLabelHidden && <Text style={styles.label}>{label}</Text>}
  </Pressable>
);

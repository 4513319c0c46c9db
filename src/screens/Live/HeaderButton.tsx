import { StyleSheet, type ImageSourcePropType } from 'react-native';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { theme, unit } from '@/theme/theme';

const styles = StyleSheet.create({
  // White drawings on whatever the camera sees.
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: theme.colors.darkBlur.hex,
  },
  picture: { width: 14 * unit, height: 14 * unit },
  off: { opacity: 0.3 },
});

interface HeaderButtonProps {
  source: ImageSourcePropType;
  label: string;
  /** For one that is on or off. */
  isOn?: boolean;
  onPress: () => void;
}

export const HeaderButton = ({ source, label, isOn, onPress }: HeaderButtonProps) => (
  <Pressable accessibilityLabel={label} chosen={isOn} onPress={onPress} style={styles.button}>
    <Image source={source} resizeMode="contain" style={[styles.picture, isOn === false && styles.off]} />
  </Pressable>
);

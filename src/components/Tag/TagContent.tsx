import { Image, StyleSheet, type ImageSourcePropType } from 'react-native';

import { baseSize } from '@/components/RegistrationStep/baseSize';
import { Text } from '@/components/Text/Text';
import { theme } from '@/theme/theme';

const { bold } = theme.fontWeights;

const styles = StyleSheet.create({
  icon: { width: 10 * baseSize, height: 10 * baseSize, marginRight: 1.5 * baseSize },
  text: { fontFamily: bold.fontName, fontWeight: bold.numerical },
});

interface TagContentProps {
  text: string;
  image?: ImageSourcePropType;
  color: string;
  iconColor: string;
  fontSize: number;
}

/** What stands in a chip of either kind. */
export const TagContent = ({ text, image, color, iconColor, fontSize }: TagContentProps) => (
  <>
    {image !== undefined && (
      <Image source={image} resizeMode="contain" tintColor={iconColor} style={styles.icon} />
    )}
    <Text style={[styles.text, { color, fontSize }]}>{text}</Text>
  </>
);

import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Image } from '@/components/Image/Image';
import { unit } from '@/theme/theme';

import { StyledNote } from './styles';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 * unit },
  icon: { width: 8 * unit, height: 8 * unit },
});

interface CautionProps {
  icon: ImageSourcePropType;
  color: string;
  children: string;
}

/** The last word below what the service knows about a member. */
export const Caution = ({ icon, color, children }: CautionProps) => (
  <View style={styles.row}>
    <Image source={icon} tintColor={color} style={styles.icon} />
    <StyledNote style={{ color }}>{children}</StyledNote>
  </View>
);

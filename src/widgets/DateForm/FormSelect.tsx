import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import downArrow from '@assets/icons/meet-up-post/down-arrow.webp';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 * unit },
  icon: { width: 10 * unit, height: 10 * unit },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 24 * unit,
    paddingHorizontal: 6 * unit,
    paddingVertical: 3 * unit,
    borderWidth: 1,
    borderRadius: 4 * unit,
    borderColor: colors.textBorder.hex,
  },
  value: { flex: 1, fontSize: fontSizes.medium.pixels },
  unset: { color: colors.placeholder.hex },
  arrow: { width: 9 * unit, height: 9 * unit },
});

interface FormSelectProps {
  /** What is chosen here, for reading voices. */
  name: string;
  value?: string;
  icon?: ImageSourcePropType;
  onPress: () => void;
  testID?: string;
}

/** Shows what was chosen, and opens the sheet with the choices. */
export const FormSelect = ({ name, value, icon, onPress, testID }: FormSelectProps) => (
  <View style={[styles.row, icon !== undefined && { flex: 1 }]}>
    {icon !== undefined && <Image source={icon} style={styles.icon} />}
    <Pressable
      accessibilityLabel={`${name}: ${value ?? t('common.NotSelected')}`}
      onPress={onPress}
      testID={testID}
      style={styles.box}
    >
      <Text style={[styles.value, value === undefined && styles.unset]}>
        {value ?? t('common.NotSelected')}
      </Text>
      <Image source={downArrow} style={styles.arrow} />
    </Pressable>
  </View>
);

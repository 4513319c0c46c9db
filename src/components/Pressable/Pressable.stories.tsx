import { StyleSheet } from 'react-native';

import type { Stories } from '@/catalogue/stories';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

import { Pressable } from './Pressable';

const styles = StyleSheet.create({
  row: { minHeight: 44, padding: 12, backgroundColor: theme.colors.white.hex },
  held: { backgroundColor: theme.colors.backgroundGray.hex },
});

export const stories: Stories = {
  'Dims while it is held': () => (
    <Pressable style={styles.row}>
      <Text>{t('common.SeeMore')}</Text>
    </Pressable>
  ),
  'A look of its own': () => (
    <Pressable style={styles.row} pressedStyle={styles.held}>
      <Text>{t('common.SeeMore')}</Text>
    </Pressable>
  ),
  Disabled: () => (
    <Pressable disabled style={styles.row}>
      <Text>{t('common.SeeMore')}</Text>
    </Pressable>
  ),
};

/*
 * Draws two grey bars in place of a notice while the list has none to show: a short one for the
 * facts and a full-width one for the title.
 */
import { StyleSheet, View } from 'react-native';

import { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
import { unit } from '@/theme/theme';

const { Item } = SkeletonPlaceholder;

const styles = StyleSheet.create({ row: { paddingVertical: 8 * unit, paddingHorizontal: 8 * unit } });

/** The outline of a notice. */
export const NotificationSkeletonItem = () => (
  <View style={styles.row}>
    <SkeletonPlaceholder>
      <Item width="30%" height={6 * unit} borderRadius={2 * unit} />
      <Item width="100%" height={8 * unit} borderRadius={2 * unit} marginTop={4 * unit} />
    </SkeletonPlaceholder>
  </View>
);

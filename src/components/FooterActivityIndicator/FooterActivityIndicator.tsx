import { Platform, StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/Spinner/Spinner';
import { theme, unit } from '@/theme/theme';

const styles = StyleSheet.create({
  wrapper: { height: unit * 25, alignItems: 'center', justifyContent: 'center' },
});

/** Below the last row of a list while the next page loads. */
export const FooterActivityIndicator = () => (
  <View style={styles.wrapper}>
    <Spinner size="small" color={Platform.OS === 'ios' ? undefined : theme.colors.quorelPurple.hex} />
  </View>
);

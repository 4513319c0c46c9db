import { ActivityIndicator, Platform, StyleSheet, View, type ViewStyle } from 'react-native';

import { theme } from '@/theme/theme';

/** Or browsers turn it also while it is thousands of points away, and draw every frame for it. */
const onlyInSight = { contentVisibility: 'auto' } as ViewStyle;

const styles = StyleSheet.create({
  wrapper: {
    height: theme.sizes.base.pixels * 25,
    alignItems: 'center',
    justifyContent: 'center',
    ...onlyInSight,
  },
});

/** Below the last row of a list while the next page loads. */
export const FooterActivityIndicator = () => (
  <View style={styles.wrapper} accessibilityRole="progressbar">
    <ActivityIndicator
      size="small"
      color={Platform.OS === 'ios' ? undefined : theme.colors.quorelPurple.hex}
    />
  </View>
);

import { StyleSheet, View } from 'react-native';

import { balanced } from '@/components/balanced';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const styles = StyleSheet.create({
  strip: { flex: 1, justifyContent: 'center', paddingHorizontal: 12 * unit },
  text: { color: theme.colors.greyText.hex, textAlign: 'center' },
  onPremiumGround: { color: theme.colors.white.hex },
});

/** Fills a strip that holds nothing any more and keeps its room, so that nothing below it moves. */
export const EmptyStrip = ({ text, isOnPremiumGround }: { text: string; isOnPremiumGround?: boolean }) => (
  <View style={styles.strip}>
    <Text {...balanced} style={[styles.text, isOnPremiumGround && styles.onPremiumGround]}>
      {text}
    </Text>
  </View>
);

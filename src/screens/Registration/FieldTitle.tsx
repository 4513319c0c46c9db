/*
 * Draws an icon beside a bold line of text as the heading of a form field.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

/**
 * Sizes are multiples of the theme's unit. Without flexShrink a long title would run past the
 * row's edge instead of wrapping.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: unit * 5, marginTop: unit * 19 },
  icon: { width: unit * 15, height: unit * 15 },
  text: {
    flexShrink: 1,
    fontSize: theme.fontSizes.medium.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
});

/** What the field below asks for. */
export const FieldTitle = ({ icon, children }: { icon: ImageSourcePropType; children: string }) => (
  <View style={styles.row}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.text}>{children}</Text>
  </View>
);

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/theme/theme';

/** A line of small text with the air above it. */
const room = 13 * theme.sizes.base.pixels;

const styles = StyleSheet.create({ place: { minHeight: room, marginBottom: -room } });

/** The air below a field, where a message about it may stand: what comes next stays where it is. */
export const MessagePlace = ({ children }: { children: ReactNode }) => (
  <View style={styles.place}>{children}</View>
);

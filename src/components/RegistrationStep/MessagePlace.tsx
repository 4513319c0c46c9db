import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { unit } from '@/theme/theme';

/** A line of small text with the air above it. */
const room = 13 * unit;

const styles = StyleSheet.create({ place: { minHeight: room, marginBottom: -room } });

/** The air below a field, where a message about it may stand: what comes next stays where it is. */
export const MessagePlace = ({ children }: { children: ReactNode }) => (
  <View style={styles.place}>{children}</View>
);

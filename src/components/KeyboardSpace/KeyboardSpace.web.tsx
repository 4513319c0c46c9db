import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const styles = StyleSheet.create({ fill: { flex: 1 } });

/** Browsers make room for the keyboard themselves. */
export const KeyboardSpace = ({ children }: { children: ReactNode; isOpen?: boolean }) => (
  <View pointerEvents="box-none" style={styles.fill}>
    {children}
  </View>
);

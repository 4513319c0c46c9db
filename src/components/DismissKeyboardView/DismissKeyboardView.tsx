import type { ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%', cursor: 'auto' } });

/** Closes the keyboard when a member taps beside the inputs. */
export const DismissKeyboardView = ({ children }: { children: ReactNode }) => (
  <Pressable accessible={false} onPress={Keyboard.dismiss} style={styles.fill}>
    {children}
  </Pressable>
);

import { useEffect, useId, useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

import { spaces } from './spaces';

const styles = StyleSheet.create({ fill: { flex: 1 } });

/**
 * Ends above the keyboard. Stands around the navigator and in overlays with fields, so no screen has to make
 * room itself. What lies below an overlay stays as it is.
 */
export function KeyboardSpace({ children }: { children: ReactNode }) {
  const id = useId();
  useEffect(() => spaces.add(id), [id]);
  const isInFront = useSyncExternalStore(spaces.subscribe, () => spaces.last() === id);
  return (
    <KeyboardAvoidingView
      behavior="padding"
      automaticOffset
      enabled={isInFront}
      pointerEvents="box-none"
      style={styles.fill}
    >
      {children}
    </KeyboardAvoidingView>
  );
}

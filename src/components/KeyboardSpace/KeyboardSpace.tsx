import { useEffect, useId, useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

import { spaces } from './spaces';

const styles = StyleSheet.create({ fill: { flex: 1 } });

interface KeyboardSpaceProps {
  children: ReactNode;
  /** Not while something else lies over it: that one's fields would stay below the keyboard. */
  isOpen?: boolean;
}

/**
 * Ends above the keyboard. Stands around the navigator and in overlays with fields, so no screen has to make
 * room itself. What lies below an overlay stays as it is.
 */
export function KeyboardSpace({ children, isOpen = true }: KeyboardSpaceProps) {
  const id = useId();
  useEffect(() => (isOpen ? spaces.add(id) : undefined), [id, isOpen]);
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

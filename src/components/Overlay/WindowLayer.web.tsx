import { useEffect, useEffectEvent, useRef, useState, type ComponentRef } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { LayerProps } from './contract';
import { focusFirstChoice, keepTabWithin } from './focus';

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, position: 'fixed' as ViewStyle['position'], zIndex: 1 },
  urgent: { zIndex: 2 },
});

interface OpenLayer {
  element: HTMLElement;
  isUrgent: boolean;
}

/** In the order in which they were opened. */
const open: OpenLayer[] = [];
const inFront = () => open.findLast(({ isUrgent }) => isUrgent) ?? open.at(-1);

/** Above everything that the client shows: it takes the keyboard along and gives it back. */
export function WindowLayer({ name, role, isUrgent = false, onBack, testID, children }: LayerProps) {
  const layer = useRef<ComponentRef<typeof View>>(null);
  const goBack = useEffectEvent(onBack);
  const [opener] = useState(() => document.activeElement);
  useEffect(() => {
    const element: unknown = layer.current;
    if (!(element instanceof HTMLElement)) return undefined;
    const self = { element, isUrgent };
    open.push(self);
    focusFirstChoice(element);
    // Lists draw their rows a moment later.
    const later = setTimeout(() => inFront() === self && focusFirstChoice(element), 250);
    const onTab = (event: KeyboardEvent) => inFront() === self && keepTabWithin(element, event);
    const onEscape = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || inFront() !== self) return;
      event.stopImmediatePropagation();
      goBack();
    };
    document.addEventListener('keydown', onTab);
    document.addEventListener('keyup', onEscape);
    return () => {
      clearTimeout(later);
      document.removeEventListener('keydown', onTab);
      document.removeEventListener('keyup', onEscape);
      open.splice(open.indexOf(self), 1);
      if (opener instanceof HTMLElement && opener.isConnected) opener.focus({ preventScroll: true });
    };
  }, [isUrgent, opener]);
  return createPortal(
    <View
      ref={layer}
      role={role}
      aria-modal
      aria-label={name || undefined}
      tabIndex={-1}
      testID={testID}
      style={[styles.window, isUrgent && styles.urgent]}
    >
      {children}
    </View>,
    document.body,
  );
}

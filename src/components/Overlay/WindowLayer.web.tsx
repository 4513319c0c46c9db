import { useEffect, useEffectEvent, useRef, useState, type ComponentRef } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { windowLayers } from '@/platform/hosts/windowLayers';

import type { LayerProps } from './contract';
import { holdFocus } from './holdFocus';

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, position: 'fixed' as ViewStyle['position'], zIndex: 1 },
  urgent: { zIndex: 2 },
});

/** Above everything that the client shows. */
export function WindowLayer({
  name,
  role,
  isUrgent = false,
  isUnasked,
  opening,
  isLeaving,
  onBack,
  testID,
  children,
}: LayerProps) {
  const layer = useRef<ComponentRef<typeof View>>(null);
  // Read while drawing: content may take the focus as soon as it is there.
  const [opener] = useState(() => document.activeElement);
  const goBack = useEffectEvent(onBack);
  const hasAnswer = useEffectEvent(() => isLeaving);
  useEffect(() => {
    const release = holdFocus(layer.current, {
      isUrgent,
      isUnasked,
      isLeaving: () => hasAnswer(),
      opener,
      onEscape: () => goBack(),
    });
    // Alerts are answered, wherever the member goes.
    const close = isUrgent ? undefined : windowLayers.add(() => goBack());
    return () => {
      close?.();
      release();
    };
  }, [isUrgent, isUnasked, opening, opener]);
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

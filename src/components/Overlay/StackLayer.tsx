import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useBackButton } from '@/components/useBackButton';

import type { LayerProps } from './contract';
import { holdFocus } from './holdFocus';

/** Fills the view in which it stands. Screens that open over that view cover it, and it is there again after them. */
export function StackLayer({
  name,
  role,
  isUnasked,
  opening,
  isLeaving,
  onBack,
  testID,
  children,
}: LayerProps) {
  const layer = useRef<ComponentRef<typeof View>>(null);
  const navigation = use(NavigationContext);
  const isInFront = useEffectEvent(() => navigation?.isFocused() ?? true);
  const goBack = useEffectEvent(onBack);
  const hasAnswer = useEffectEvent(() => isLeaving);
  useEffect(
    () =>
      holdFocus(layer.current, {
        isUnasked,
        isLeaving: () => hasAnswer(),
        isInFront: () => isInFront(),
        onEscape: () => goBack(),
      }),
    [isUnasked, opening],
  );
  useBackButton(onBack);
  return (
    <View
      ref={layer}
      role={role}
      aria-label={name || undefined}
      accessibilityViewIsModal
      onAccessibilityEscape={onBack}
      tabIndex={-1}
      testID={testID}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  );
}

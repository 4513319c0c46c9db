import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { onBackButton } from '@/platform/backButton/backButton';

import type { LayerProps } from './contract';

/** Fills the view in which it stands. Screens that open over that view cover it, and it is there again after them. */
export function StackLayer({ name, role, onBack, testID, children }: LayerProps) {
  const navigation = use(NavigationContext);
  const goBack = useEffectEvent(() => {
    if (navigation && !navigation.isFocused()) return false;
    onBack();
    return true;
  });
  useEffect(() => onBackButton(() => goBack()), []);
  return (
    <View
      role={role}
      aria-label={name || undefined}
      accessibilityViewIsModal
      onAccessibilityEscape={onBack}
      testID={testID}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  );
}

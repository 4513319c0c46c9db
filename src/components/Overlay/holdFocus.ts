import { AccessibilityInfo, Platform, type View } from 'react-native';
import type { ComponentRef } from 'react';

import type { HoldFocus } from './contract';

/** Android's reading voice follows by itself, and phones know no Escape key. */
export const holdFocus: HoldFocus = (layer) => {
  if (Platform.OS === 'ios' && layer)
    AccessibilityInfo.sendAccessibilityEvent(layer as ComponentRef<typeof View>, 'focus');
  return () => {};
};

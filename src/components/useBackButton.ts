import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

import { onBackButton } from '@/platform/backButton/backButton';

/**
 * What Android's back button, or that of the browser, does while the screen is in front. Without an answer it goes
 * back, as everywhere.
 */
export function useBackButton(answer: (() => void) | undefined): void {
  const navigation = use(NavigationContext);
  const press = useEffectEvent(() => {
    if (!answer || navigation?.isFocused() === false) return false;
    answer();
    return true;
  });
  // Kept from first to last: what opens over the screen later is asked before it.
  useEffect(() => onBackButton(() => press()), []);
}

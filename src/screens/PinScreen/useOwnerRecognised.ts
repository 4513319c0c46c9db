import { useEffect, useEffectEvent } from 'react';

import { t } from '@/localization/translate';
import { currentAppState, onAppStateChange } from '@/platform/appState/appState';
import { recogniseOwner } from '@/platform/biometrics/biometrics';
import { isSystemSheetOpen } from '@/platform/systemSheet/systemSheet';

/** Asks for the member's face or finger when the lock shows, and again at each return to it. */
export function useOwnerRecognised(onRecognised: () => void): void {
  const recognised = useEffectEvent(onRecognised);
  useEffect(() => {
    let isShown = true;
    // The lock comes while the member leaves. A phone answers only questions that can be seen.
    let isAway = currentAppState() !== 'active';
    const ask = async () => {
      const texts = {
        reason: t('settings.passcodeLockSetting.passcodeScreen.Biometrics'),
        cancel: t('common.Cancel'),
      };
      const isOwner = await recogniseOwner(texts).catch(() => false);
      if (isOwner && isShown) recognised();
    };
    if (!isAway) void ask();
    const stop = onAppStateChange((state) => {
      // The question itself makes the client inactive: its end is no return.
      if (state === 'background' && !isSystemSheetOpen()) isAway = true;
      if (state !== 'active' || !isAway) return;
      isAway = false;
      void ask();
    });
    return () => {
      isShown = false;
      stop();
    };
  }, []);
}

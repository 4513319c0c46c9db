import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { onAppStateChange } from '@/platform/appState/appState';
import { device } from '@/platform/device/device';
import { permissions } from '@/platform/permissions/permissions';
import { push } from '@/platform/push/push';

/** Whether the phone shows this client's pushes, and how a member gets there. */
export function usePushPermission() {
  const [isAllowed, setAllowed] = useState(false);
  const [isPrompted, setPrompted] = useState(false);
  const look = useCallback(() => void push.isEnabled().then(setAllowed), []);
  // The answer may have been given in the phone's own settings.
  useFocusEffect(
    useCallback(() => {
      look();
      return onAppStateChange((state) => state === 'active' && look());
    }, [look]),
  );

  /** The phone asks once. After that, only its settings help. */
  async function ask() {
    const canAsk = device.os !== 'android' && (await permissions.check('notifications')) === 'denied';
    if (canAsk) setPrompted(true);
    else await permissions.openSettings();
  }
  return { isAllowed, isPrompted, ask, look, endPrompt: () => setPrompted(false) };
}

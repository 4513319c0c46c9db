import { useEffect } from 'react';

import { fetchEmergencyNotificationsRequested } from '@/features/notification/actions';
import { onAppStateChange } from '@/platform/appState/appState';
import { useAppDispatch } from '@/store/hooks';

/** Asks at each return to the client, also behind the passcode: what is important is there when that opens. */
export function useEmergencyNotices(): void {
  const dispatch = useAppDispatch();
  useEffect(
    () =>
      onAppStateChange((state) => {
        if (state === 'active') dispatch(fetchEmergencyNotificationsRequested());
      }),
    [dispatch],
  );
}

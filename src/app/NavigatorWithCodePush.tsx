import { useEffect, useState } from 'react';

import { foregroundValidateRequested } from '@/features/foregroundValidation/actions';
import { isLoggedInSelector } from '@/features/login/selectors';
import { onAppStateChange } from '@/platform/appState/appState';
import { useAppDispatch } from '@/store/hooks';
import { getState } from '@/store/instance';

import { Navigator } from './Navigator';
import type { Start } from './start';

/** Asks the service for its conditions whenever a signed-in member comes back to the client. */
export function NavigatorWithCodePush({ start }: { start: Start }) {
  const dispatch = useAppDispatch();
  const [isForeground, setForeground] = useState(true);

  useEffect(
    () =>
      onAppStateChange((state) => {
        // "inactive" is a sheet over the client or a glance at other apps: nobody has left yet.
        if (state !== 'inactive') setForeground(state === 'active');
      }),
    [],
  );
  useEffect(() => {
    if (isForeground && isLoggedInSelector(getState())) dispatch(foregroundValidateRequested());
  }, [isForeground, dispatch]);

  return <Navigator start={start} />;
}

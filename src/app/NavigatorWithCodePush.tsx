import { useEffect } from 'react';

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
  useEffect(() => {
    // The start asks by itself; a second question then would take back the day's bonus.
    let isForeground = true;
    return onAppStateChange((state) => {
      // "inactive" is a sheet over the client or a glance at other apps: nobody has left yet.
      if (state === 'inactive') return;
      const isBack = state === 'active' && !isForeground;
      isForeground = state === 'active';
      if (isBack && isLoggedInSelector(getState())) dispatch(foregroundValidateRequested());
    });
  }, [dispatch]);

  return <Navigator start={start} />;
}

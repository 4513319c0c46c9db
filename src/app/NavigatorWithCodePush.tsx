import { useEffect } from 'react';

import { foregroundValidateRequested } from '@/features/foregroundValidation/actions';
import { isLoggedInSelector } from '@/features/login/selectors';
import { fetchAppointmentsRemindRequested } from '@/features/schedule/actions';
import { onAppStateChange } from '@/platform/appState/appState';
import { isSystemSheetOpen } from '@/platform/systemSheet/systemSheet';
import { useAppDispatch } from '@/store/hooks';
import { getState } from '@/store/instance';

import { Navigator } from './Navigator';
import type { Start } from './start';

/** Asks the service for its conditions and for reminders whenever a signed-in member comes back to the client. */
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
      if (!isBack || !isLoggedInSelector(getState())) return;
      dispatch(foregroundValidateRequested());
      // On Android, back from a picker looks like back from another app.
      if (!isSystemSheetOpen()) dispatch(fetchAppointmentsRemindRequested());
    });
  }, [dispatch]);

  return <Navigator start={start} />;
}

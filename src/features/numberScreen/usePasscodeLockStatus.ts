import { useEffect } from 'react';

import { onAppStateChange } from '@/platform/appState/appState';
import { windowLayers } from '@/platform/hosts/windowLayers';
import { isSystemSheetOpen } from '@/platform/systemSheet/systemSheet';
import { getState } from '@/store/instance';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { changeStatusRequested, PasscodeStatus } from './actions';
import { hasPin } from './pin';
import { passcodeStatusSelector } from './selectors';

/** Drives the lock: whenever the client leaves the foreground, a member with a passcode is locked out. */
export function usePasscodeLockStatus(): PasscodeStatus {
  const dispatch = useAppDispatch();
  const status = useAppSelector(passcodeStatusSelector);

  useEffect(() => {
    const check = (active: boolean) => {
      const current = passcodeStatusSelector(getState());
      if (current === PasscodeStatus.Unset || (active && current !== PasscodeStatus.Unlocked)) return;
      dispatch(changeStatusRequested(PasscodeStatus.Checking));
    };
    return onAppStateChange((state) => {
      // A sheet of the system's own that the client opened makes it inactive without anybody leaving.
      if (!isSystemSheetOpen()) check(state === 'active');
    });
  }, [dispatch]);

  useEffect(() => {
    if (status !== PasscodeStatus.Checking) return undefined;
    let latest = true;
    void hasPin().then((found) => {
      if (!latest) return;
      // A sheet of actions belongs to no screen: it would stay over the lock, for whoever holds the phone.
      if (found) windowLayers.leave();
      dispatch(changeStatusRequested(found ? PasscodeStatus.Locked : PasscodeStatus.Unset));
    });
    return () => {
      latest = false;
    };
  }, [status, dispatch]);

  return status;
}

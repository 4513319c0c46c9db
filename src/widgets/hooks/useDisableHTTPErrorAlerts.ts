import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { turnOffHttpAlerts, turnOnHttpAlerts } from '@/features/errorInterceptor/actions';
import { useAppDispatch } from '@/store/hooks';

/** For screens that tell of their own errors: no general alert shows while this screen is in front. */
export function useDisableHTTPErrorAlerts(): void {
  const isFocused = useIsFocused();
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isFocused) return undefined;
    dispatch(turnOffHttpAlerts());
    // Runs as well when the screen is removed while it still has the focus.
    return () => void dispatch(turnOnHttpAlerts());
  }, [isFocused, dispatch]);
}

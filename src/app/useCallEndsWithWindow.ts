import { useEffect } from 'react';

import { hangUp } from '@/features/calls/hangUp';
import { callObjectSelector } from '@/features/calls/selectors';
import { getState } from '@/store/instance';

/** Android also replaces a window, such as when the phone's text size was changed. */
const replacedMs = 2000;

let windows = 0;

const isInCall = () => callObjectSelector(getState()) !== undefined;

/**
 * Who swipes the client away has ended the call. On Android its code would run on unseen, since a call's service keeps it
 * from being ended, and a man would go on paying for a call in which nobody hears him.
 */
export function useCallEndsWithWindow(): void {
  useEffect(() => {
    windows += 1;
    return () => {
      windows -= 1;
      if (isInCall()) setTimeout(() => windows === 0 && isInCall() && hangUp(), replacedMs);
    };
  }, []);
}

import { useEffect, useState } from 'react';

import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { calcTimerText } from '@/features/unlimitedFreeLike/calcTimerText';
import { useAppDispatch } from '@/store/hooks';

const secondsUntil = (end: number) => Math.max(0, Math.ceil((end - Date.now()) / 1000));

/** The time left, as a text that only redraws itself. At its end the service is asked what comes then. */
export function Countdown({ status }: { status: { superBoostRemainSec: number } }) {
  const dispatch = useAppDispatch();
  const [left, setLeft] = useState(status.superBoostRemainSec);
  useEffect(() => {
    // The end is a moment, so nothing is lost while the phone sleeps.
    const end = Date.now() + status.superBoostRemainSec * 1000;
    const timer = setInterval(() => {
      const seconds = secondsUntil(end);
      setLeft(seconds);
      if (seconds > 0) return;
      clearInterval(timer);
      dispatch(fetchMyProfileRequested());
    }, 250);
    return () => clearInterval(timer);
  }, [dispatch, status]);
  return calcTimerText(left);
}

import { useEffect, useRef } from 'react';

import { callsSelector, ringingCallSelector } from '@/features/calls/selectors';
import { dailyPickupSelector } from '@/features/foregroundValidation/selectors';
import { visibleDailyPickupModalSelector } from '@/features/register/selectors';
import { useAppSelector } from '@/store/hooks';

import { openDeck } from './openPickup';

/** Opens the day's deck by itself, once for each time that one waits: never over a call, which it would cover. */
export function DailyPickupModal() {
  const isAllowed = useAppSelector(visibleDailyPickupModalSelector);
  const isWaiting = useAppSelector(dailyPickupSelector);
  const isCalling = useAppSelector((state) => !!(callsSelector(state) ?? ringingCallSelector(state)));
  const isDue = isAllowed && isWaiting;
  const hasOpened = useRef(false);
  useEffect(() => {
    if (!isDue) hasOpened.current = false;
    if (!isDue || isCalling || hasOpened.current) return;
    hasOpened.current = true;
    openDeck();
  }, [isDue, isCalling]);
  return null;
}

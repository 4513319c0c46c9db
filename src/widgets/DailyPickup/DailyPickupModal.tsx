import { useEffect, useRef } from 'react';

import { callsSelector, ringingCallSelector } from '@/features/calls/selectors';
import { dailyPickupSelector } from '@/features/foregroundValidation/selectors';
import { isInOwnLiveSelector } from '@/features/live/selectors';
import { visibleDailyPickupModalSelector } from '@/features/register/selectors';
import { unasked } from '@/routes/unasked';
import { useAppSelector } from '@/store/hooks';

import { openDeck } from './openPickup';

/**
 * Opens the day's deck by itself, once for each time that one waits: never over a call or her own live, which it would
 * cover.
 */
export function DailyPickupModal() {
  const isAllowed = useAppSelector(visibleDailyPickupModalSelector);
  const isWaiting = useAppSelector(dailyPickupSelector);
  const isHeardOrSeen = useAppSelector(
    (state) => !!(callsSelector(state) ?? ringingCallSelector(state)) || isInOwnLiveSelector(state),
  );
  const isDue = isAllowed && isWaiting;
  const hasOpened = useRef(false);
  useEffect(() => {
    if (!isDue) hasOpened.current = false;
    if (!isDue || isHeardOrSeen || hasOpened.current) return;
    hasOpened.current = true;
    unasked(openDeck);
  }, [isDue, isHeardOrSeen]);
  return null;
}

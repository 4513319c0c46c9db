import { useEffect, useRef } from 'react';

import { callsSelector, ringingCallSelector } from '@/features/calls/selectors';
import { dailyPickupSelector } from '@/features/foregroundValidation/selectors';
import { isInOwnLiveSelector } from '@/features/live/selectors';
import { visibleDailyPickupModalSelector } from '@/features/register/selectors';
import { unasked } from '@/routes/unasked';
import { useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import type { RootState } from '@/store/rootReducer';

import { openDeck } from './openPickup';

const isHeardOrSeenSelector = (state: RootState) =>
  !!(callsSelector(state) ?? ringingCallSelector(state)) || isInOwnLiveSelector(state);

/**
 * Opens the day's deck by itself, once for each time that one waits: never over a call or her own live, which it would
 * cover.
 */
export function DailyPickupModal() {
  const isAllowed = useAppSelector(visibleDailyPickupModalSelector);
  const isWaiting = useAppSelector(dailyPickupSelector);
  const isHeardOrSeen = useAppSelector(isHeardOrSeenSelector);
  const isDue = isAllowed && isWaiting;
  const hasOpened = useRef(false);
  useEffect(() => {
    if (!isDue) hasOpened.current = false;
    if (!isDue || isHeardOrSeen || hasOpened.current) return;
    hasOpened.current = true;
    // Its code may come late: after a call or a live has begun, it waits again.
    unasked(openDeck, () => {
      hasOpened.current = !isHeardOrSeenSelector(getState());
      return hasOpened.current;
    });
  }, [isDue, isHeardOrSeen]);
  return null;
}

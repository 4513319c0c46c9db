import { useEffect } from 'react';

import { dailyPickupSelector } from '@/features/foregroundValidation/selectors';
import { visibleDailyPickupModalSelector } from '@/features/register/selectors';
import { useAppSelector } from '@/store/hooks';

import { openDeck } from './openPickup';

/** Opens the day's deck by itself, once for each time that one waits. */
export function DailyPickupModal() {
  const isAllowed = useAppSelector(visibleDailyPickupModalSelector);
  const isWaiting = useAppSelector(dailyPickupSelector);
  useEffect(() => {
    if (isAllowed && isWaiting) openDeck();
  }, [isAllowed, isWaiting]);
  return null;
}

import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useSyncExternalStore } from 'react';

import { isCallingSelector } from '@/features/calls/selectors';
import { dailyPickupSelector } from '@/features/foregroundValidation/selectors';
import { isInOwnLiveSelector } from '@/features/live/selectors';
import { visibleDailyPickupModalSelector } from '@/features/register/selectors';
import { windowLayers } from '@/platform/hosts/windowLayers';
import { unasked } from '@/routes/unasked';
import { useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import type { RootState } from '@/store/rootReducer';

import { openDeck } from './openPickup';

const isDueSelector = (state: RootState) =>
  visibleDailyPickupModalSelector(state) &&
  dailyPickupSelector(state) &&
  !isCallingSelector(state) &&
  !isInOwnLiveSelector(state);

/**
 * Opens the day's deck by itself once the tabs are in front, without a sheet: anywhere else it would cover a live or half a
 * sentence. A deck that a link from outside has closed comes back, since whatever comes after it waits until it is done with.
 */
export function DailyPickupModal() {
  const isDue = useAppSelector(isDueSelector);
  const isFocused = useIsFocused();
  const isBelowSheet = useSyncExternalStore(windowLayers.subscribe, windowLayers.areOpen);
  const navigation = useNavigation();
  useEffect(() => {
    // Its code may come late: whoever has gone on by then finds the deck on the way back.
    if (!isDue || !isFocused || isBelowSheet) return;
    unasked(openDeck, () => navigation.isFocused() && !windowLayers.areOpen() && isDueSelector(getState()));
  }, [isDue, isFocused, isBelowSheet, navigation]);
  return null;
}

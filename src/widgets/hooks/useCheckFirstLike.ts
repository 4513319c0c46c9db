import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useTurn } from '@/components/Overlay/OneAtATime';
import { firstLikeSelector } from '@/features/likes/selectors';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { unasked } from '@/routes/unasked';
import { useAppSelector } from '@/store/hooks';

/**
 * Shows a first like as soon as the member is on a screen where it disturbs nothing: the tabs ask for it once. Within
 * `OneAtATime`, it waits for the end of a call.
 */
export function useCheckFirstLike(): void {
  const isFocused = useIsFocused();
  const profile = useAppSelector(firstLikeSelector);
  const isTurn = useTurn(isFocused && profile !== undefined);
  useEffect(() => {
    if (isFocused && isTurn && profile) unasked(() => navigateTo(RouteName.FirstLike, { profile }));
  }, [isFocused, isTurn, profile]);
}

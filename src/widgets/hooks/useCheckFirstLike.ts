import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { firstLikeSelector } from '@/features/likes/selectors';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';

/** Shows a first like as soon as the member is on a screen where it disturbs nothing: the tabs ask for it once. */
export function useCheckFirstLike(): void {
  const isFocused = useIsFocused();
  const profile = useAppSelector(firstLikeSelector);
  useEffect(() => {
    if (isFocused && profile) navigateTo(RouteName.FirstLike, { profile });
  }, [isFocused, profile]);
}

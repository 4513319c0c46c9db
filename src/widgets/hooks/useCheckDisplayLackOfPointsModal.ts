import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { Gender } from '@/api/gender';
import { checkLackOfPoints } from '@/features/billing/actions';
import { isNeedCheckLackOfPointsSelector } from '@/features/billing/selectors';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** A man who has spent points somewhere hears here, if need be, that hardly any are left. */
export function useCheckDisplayLackOfPointsModal(): void {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isMan = useAppSelector(myProfileGenderSelector) === Gender.Man;
  const isNeeded = useAppSelector(isNeedCheckLackOfPointsSelector);
  const isDue = isMan && isFocused && isNeeded;
  useEffect(() => {
    if (isDue) dispatch(checkLackOfPoints());
  }, [dispatch, isDue]);
}

import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';

import { updateRemainingSec } from './actions';
import { remainingSecSelector, unlimitedFreeLikeEndTimeSelector } from './selectors';

/** Keeps the remaining time of free likes true. The end is a moment, so nothing is lost while the phone sleeps. */
export function useReminingCountDown(): void {
  const dispatch = useAppDispatch();
  const endTime = useAppSelector(unlimitedFreeLikeEndTimeSelector);
  useEffect(() => {
    if (endTime <= Date.now()) {
      dispatch(updateRemainingSec());
      return undefined;
    }
    const timer = setInterval(() => {
      if (remainingSecSelector(getState()) > 0) dispatch(updateRemainingSec());
      else clearInterval(timer);
    }, 250);
    return () => clearInterval(timer);
  }, [endTime, dispatch]);
}

import { useEffect } from 'react';

import { fetchLiveCastsRankingsRequest } from '@/features/liveRanking/actions';
import { myLiveRankSelector, usersLiveRankingSelector } from '@/features/liveRanking/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** This month's ranks, by member; `refreshLiveRanking` asks for them anew when the screen opens. */
export function useLiveRanking({ refreshLiveRanking = false } = {}) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (refreshLiveRanking) dispatch(fetchLiveCastsRankingsRequest());
  }, [dispatch, refreshLiveRanking]);
  return {
    usersLiveRanking: useAppSelector(usersLiveRankingSelector),
    myLiveRank: useAppSelector(myLiveRankSelector),
  };
}

import { createSelector } from 'reselect';

import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import type { RootState } from '@/store/rootReducer';

export const liveRankingSelector = (state: RootState) => state.liveRanking.rankings;
export const requestingSelector = (state: RootState) => state.liveRanking.requesting;
export const failedSelector = (state: RootState) => state.liveRanking.failed;
export const selectedRankingUserTypeSelector = (state: RootState) =>
  state.liveRanking.selectedRankingUserType;

/** This month's rank of every member who has one. */
export const usersLiveRankingSelector = createSelector(
  liveRankingSelector,
  (rankings): ReadonlyMap<number, number> =>
    new Map(
      [...(rankings?.publisher.currentMonth ?? []), ...(rankings?.subscriber.currentMonth ?? [])].map(
        ({ userId, ranking }) => [userId, ranking],
      ),
    ),
);

export const myLiveRankSelector = createSelector(
  [usersLiveRankingSelector, (state: RootState) => myProfileSelector(state)?.userId],
  (ranks, userId) => (userId === undefined ? undefined : ranks.get(userId)),
);

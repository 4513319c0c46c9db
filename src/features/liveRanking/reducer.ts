import type { UnknownAction } from 'redux';

import { ActionType, type LiveRankingAction } from './actions';
import type { Rankings, RankingUserType } from './records';

/** Last month's and this month's best of live streaming. */
export interface LiveRankingState {
  requesting: boolean;
  failed: boolean;
  succeeded: boolean;
  rankings?: Rankings;
  selectedRankingUserType: RankingUserType;
}

const initialState: LiveRankingState = {
  requesting: false,
  failed: false,
  succeeded: false,
  selectedRankingUserType: 'publisher',
};

export function liveRankingReducer(state = initialState, unknown: UnknownAction): LiveRankingState {
  const action = unknown as LiveRankingAction;
  switch (action.type) {
    case ActionType.FetchLiveCastsRankingsRequest:
      return { ...state, requesting: true, succeeded: false, failed: false };
    case ActionType.FetchLiveCastsRankingsSuccess:
      return { ...state, requesting: false, succeeded: true, failed: false, rankings: action.rankings };
    case ActionType.FetchLiveCastsRankingsFailure:
      return { ...state, requesting: false, succeeded: false, failed: true };
    case ActionType.SetLiveRankingUserType:
      return { ...state, selectedRankingUserType: action.liveRankingUserType };
    default:
      return state;
  }
}

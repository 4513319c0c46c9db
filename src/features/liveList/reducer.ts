import type { UnknownAction } from 'redux';

import type { LiveCast } from '@/features/live/records';

import { ActionType, type LiveListAction } from './actions';

/** Who is live now, in the service's order. */
export interface LiveListState {
  liveCasts: LiveCast[];
  requesting: boolean;
  failed: boolean;
  /** A list has arrived: if it is empty, nobody is live. */
  hasFetched: boolean;
}

const initialState: LiveListState = { liveCasts: [], requesting: false, failed: false, hasFetched: false };

export function liveListReducer(state = initialState, unknown: UnknownAction): LiveListState {
  const action = unknown as LiveListAction;
  switch (action.type) {
    case ActionType.FetchLiveCastsRequested:
      return { ...state, requesting: true, failed: false };
    case ActionType.FetchLiveCastsSucceeded:
      return { liveCasts: action.liveCasts, requesting: false, failed: false, hasFetched: true };
    case ActionType.FetchLiveCastsFailed:
      return { ...state, requesting: false, failed: true };
    case ActionType.RemoveLiveCast: {
      const liveCasts = state.liveCasts.filter(({ profile }) => profile.userId !== action.userId);
      return liveCasts.length === state.liveCasts.length ? state : { ...state, liveCasts };
    }
    default:
      return state;
  }
}

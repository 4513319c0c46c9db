import type { UnknownAction } from 'redux';

import { ActionType as Block, type BlockAction } from '@/features/block/actions';
import { withoutBlocked } from '@/features/block/withoutBlocked';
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

function removed(state: LiveListState, userId: number): LiveListState {
  const liveCasts = state.liveCasts.filter(({ profile }) => profile.userId !== userId);
  return liveCasts.length === state.liveCasts.length ? state : { ...state, liveCasts };
}

export function liveListReducer(state = initialState, unknown: UnknownAction): LiveListState {
  const action = unknown as LiveListAction | BlockAction;
  switch (action.type) {
    case ActionType.FetchLiveCastsRequested:
      return { ...state, requesting: true, failed: false };
    case ActionType.FetchLiveCastsSucceeded:
      return { liveCasts: action.liveCasts, requesting: false, failed: false, hasFetched: true };
    case ActionType.FetchLiveCastsFailed:
      return { ...state, requesting: false, failed: true };
    case ActionType.RemoveLiveCast:
      return removed(state, action.userId);
    case Block.OperateBlockSuccess:
      return withoutBlocked({ removed }, state, action);
    default:
      return state;
  }
}

import type { UnknownAction } from 'redux';

import { ActionType as Block, type BlockAction } from '@/features/block/actions';
import { withoutBlocked } from '@/features/block/withoutBlocked';
import { ActionType as Notify, type LiveCastNotifyAction } from '@/features/liveCastNotify/actions';

import { ActionType, type LiveRankingAction } from './actions';
import type { Publisher, RankedUser, Rankings, RankingUserType } from './records';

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

/** What has become known about a member, wherever they rank. */
function patched(state: LiveRankingState, userId: number, facts: Partial<RankedUser>): LiveRankingState {
  if (!state.rankings) return state;
  const rows = (list: RankedUser[]) =>
    list.map((row) => (row.userId === userId ? { ...row, ...facts } : row));
  const months = ({ prevMonth, currentMonth }: Publisher) => ({
    prevMonth: rows(prevMonth),
    currentMonth: rows(currentMonth),
  });
  const { publisher, subscriber } = state.rankings;
  return { ...state, rankings: { publisher: months(publisher), subscriber: months(subscriber) } };
}

/** Who was blocked keeps the place, without a way to the profile. */
const removed = (state: LiveRankingState, userId: number) => patched(state, userId, { blocked: true });

export function liveRankingReducer(state = initialState, unknown: UnknownAction): LiveRankingState {
  const action = unknown as LiveRankingAction | BlockAction | LiveCastNotifyAction;
  switch (action.type) {
    case ActionType.FetchLiveCastsRankingsRequest:
      return { ...state, requesting: true, succeeded: false, failed: false };
    case ActionType.FetchLiveCastsRankingsSuccess:
      return { ...state, requesting: false, succeeded: true, failed: false, rankings: action.rankings };
    case ActionType.FetchLiveCastsRankingsFailure:
      return { ...state, requesting: false, succeeded: false, failed: true };
    case ActionType.SetLiveRankingUserType:
      return { ...state, selectedRankingUserType: action.liveRankingUserType };
    case Block.OperateBlockSuccess:
      return withoutBlocked({ removed }, state, action);
    // Her bell answers at once, and is taken back if nothing came of it. An older list may have come meanwhile.
    case Notify.FollowLiveCastRequest:
    case Notify.FollowLiveCastSucceeded:
    case Notify.UnfollowLiveCastFailed:
      return patched(state, action.userId, { isFollowing: true });
    case Notify.UnfollowLiveCastRequest:
    case Notify.UnfollowLiveCastSucceeded:
    case Notify.FollowLiveCastFailed:
      return patched(state, action.userId, { isFollowing: false });
    default:
      return state;
  }
}

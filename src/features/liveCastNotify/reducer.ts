import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';
import { ActionType as Block, type BlockAction } from '@/features/block/actions';
import { withoutBlocked } from '@/features/block/withoutBlocked';

import { ActionType, type LiveCastNotifyAction } from './actions';
import type { LiveCastNotificationUser } from './records';

/** The casters whose lives the member wants to hear of, and what became of the last change. */
export interface LiveCastNotifyState {
  fetchFollowingLivecastsRequesting: boolean;
  fetchFollowingLivecastSucceeded?: boolean;
  fetchFollowingLivecastFailed?: Failure | true;
  allowAllLivecastNotify: boolean;
  liveCastNotificationUsers?: LiveCastNotificationUser[];
  followLiveCastRequesting: boolean;
  followLiveCastSucceeded?: boolean;
  followLiveCastFailed?: Failure | true;
  unfollowLiveCastRequesting: boolean;
  unfollowLiveCastSucceeded?: boolean;
  unfollowLiveCastFailed?: Failure | true;
  /** Whom the last change that succeeded was about. */
  changedUserId?: number;
}

const initialState: LiveCastNotifyState = {
  fetchFollowingLivecastsRequesting: false,
  allowAllLivecastNotify: false,
  followLiveCastRequesting: false,
  unfollowLiveCastRequesting: false,
};

/** Only the last change has an outcome: "followed" must not be said of somebody who was just let go. */
const noOutcome = {
  followLiveCastSucceeded: undefined,
  followLiveCastFailed: undefined,
  unfollowLiveCastSucceeded: undefined,
  unfollowLiveCastFailed: undefined,
  changedUserId: undefined,
};

const removed = (state: LiveCastNotifyState, userId: number): LiveCastNotifyState => ({
  ...state,
  liveCastNotificationUsers: state.liveCastNotificationUsers?.filter((caster) => caster.userId !== userId),
});

export function liveCastNotifyReducer(state = initialState, unknown: UnknownAction): LiveCastNotifyState {
  const action = unknown as LiveCastNotifyAction | BlockAction;
  switch (action.type) {
    case ActionType.FetchFollowingLivecastsRequest:
      return {
        ...state,
        fetchFollowingLivecastsRequesting: true,
        fetchFollowingLivecastSucceeded: undefined,
        fetchFollowingLivecastFailed: undefined,
      };
    case ActionType.FetchFollowingLivecastsSucceeded: {
      const { allowAllLivecastNotify, profiles } = action.followingLivecasts;
      return {
        ...state,
        fetchFollowingLivecastsRequesting: false,
        fetchFollowingLivecastSucceeded: true,
        allowAllLivecastNotify,
        liveCastNotificationUsers: profiles,
      };
    }
    case ActionType.FetchFollowingLivecastsFailed:
      return {
        ...state,
        fetchFollowingLivecastsRequesting: false,
        fetchFollowingLivecastSucceeded: false,
        fetchFollowingLivecastFailed: action.error ?? true,
      };
    case ActionType.FollowLiveCastRequest:
      return { ...state, ...noOutcome, followLiveCastRequesting: true };
    case ActionType.FollowLiveCastSucceeded:
      return {
        ...state,
        followLiveCastRequesting: false,
        followLiveCastSucceeded: true,
        changedUserId: action.userId,
      };
    case ActionType.FollowLiveCastFailed:
      return {
        ...state,
        followLiveCastRequesting: false,
        followLiveCastSucceeded: false,
        followLiveCastFailed: action.error ?? true,
      };
    case ActionType.UnfollowLiveCastRequest:
      return { ...state, ...noOutcome, unfollowLiveCastRequesting: true };
    case ActionType.UnfollowLiveCastSucceeded:
      return {
        ...removed(state, action.userId),
        unfollowLiveCastRequesting: false,
        unfollowLiveCastSucceeded: true,
        changedUserId: action.userId,
      };
    case ActionType.UnfollowLiveCastFailed:
      return {
        ...state,
        unfollowLiveCastRequesting: false,
        unfollowLiveCastSucceeded: false,
        unfollowLiveCastFailed: action.error ?? true,
      };
    case Block.OperateBlockSuccess:
      return withoutBlocked({ removed }, state, action);
    case ActionType.ResetFollowUnfollowLiveCastState:
      return { ...state, ...noOutcome };
    default:
      return state;
  }
}

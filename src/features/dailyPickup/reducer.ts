import type { UnknownAction } from 'redux';

import { ActionType as FreeLike, type FreeLikeAction } from '@/features/freeLike/actions';
import { RelationType } from '@/features/freeLike/records';

import { ActionType, type DailyPickupAction } from './actions';
import type { UnparsedDailyPickupUsers } from './records';

type Cards = readonly UnparsedDailyPickupUsers[];

/** The day's two offers of free likes: a deck of cards, and a list to like at once. */
export interface DailyPickupState {
  skipRequesting: boolean;
  interruptRequesting: boolean;
  reopenRequesting: boolean;
  fetchRequesting: boolean;
  /** What the next phase costs is on its way. */
  infoRequesting: boolean;
  finishedCurrentPhase: boolean;
  showOpenNextPhaseAlert: boolean;
  /** Absent until the deck has arrived. */
  userProfiles?: Cards;
  pickupUserMax?: number;
  likedCount?: number;
  skippedCount?: number;
  needOpenPhaseRelationPoint?: number;
  defaultDailyPickupUserMax?: number;
  showButtonType?: string;
  showButtonRequesting: boolean;
  /** What the home was last asked to offer, nobody has answered. */
  showButtonFailed: boolean;
  likeRecommend: {
    fetchRequesting: boolean;
    /** The list couldn't be fetched. */
    fetchFailed: boolean;
    likeCompletion: boolean;
    userProfiles?: Cards;
    /** Whom the list's like under way is for: other free likes are none of its business. */
    likedIds?: string;
  };
}

const answered = { skipRequesting: false, interruptRequesting: false, reopenRequesting: false };
const idle = { ...answered, fetchRequesting: false };
const initialState: DailyPickupState = {
  ...idle,
  infoRequesting: false,
  finishedCurrentPhase: false,
  showOpenNextPhaseAlert: false,
  showButtonRequesting: false,
  showButtonFailed: false,
  likeRecommend: { fetchRequesting: false, fetchFailed: false, likeCompletion: false },
};

const at = (state: DailyPickupState, changes: Partial<DailyPickupState['likeRecommend']>) => ({
  ...state,
  likeRecommend: { ...state.likeRecommend, ...changes },
});
const ended = { fetchRequesting: false, likeCompletion: false, likedIds: undefined };

export function dailyPickupReducer(state = initialState, unknown: UnknownAction): DailyPickupState {
  const action = unknown as DailyPickupAction | FreeLikeAction;
  switch (action.type) {
    case ActionType.FetchDailyPickupUsersRequested:
      return {
        ...state,
        fetchRequesting: true,
        userProfiles: undefined,
        likedCount: undefined,
        skippedCount: undefined,
      };
    case ActionType.FetchDailyPickupUsersSuccessed: {
      const { type: _, profiles, ...phase } = action;
      return { ...state, ...idle, ...phase, userProfiles: profiles };
    }
    case ActionType.PostSkipDailyPickupRequested:
      return { ...state, skipRequesting: true };
    case ActionType.PostInterruptDailyPickupRequested:
      return { ...state, interruptRequesting: true };
    case ActionType.PostReopenDailyPickupRequested:
      return { ...state, reopenRequesting: true };
    case ActionType.FetchDailyPickupUsersFailed:
      return { ...state, ...idle };
    case ActionType.PostSkipDailyPickupSucceeded:
    case ActionType.PostSkipDailyPickupFailed:
    case ActionType.PostInterruptDailyPickupSucceeded:
    case ActionType.PostInterruptDailyPickupFailed:
    case ActionType.PostReopenDailyPickupSucceeded:
    case ActionType.PostReopenDailyPickupFailed:
      // The deck may still be on its way.
      return { ...state, ...answered };
    case ActionType.FetchDailyPickupInfoRequested:
      return { ...state, infoRequesting: true };
    case ActionType.FetchDailyPickupInfoFailed:
      return { ...state, infoRequesting: false };
    case ActionType.FetchDailyPickupInfoSuccessed: {
      const { needOpenPhaseRelationPoint, defaultDailyPickupUserMax } = action;
      return { ...state, infoRequesting: false, needOpenPhaseRelationPoint, defaultDailyPickupUserMax };
    }
    case ActionType.FetchDailyPickupShowButtonStatusRequested:
      return { ...state, showButtonRequesting: true, showButtonFailed: false };
    case ActionType.FetchDailyPickupShowButtonStatusSuccessed:
      return { ...state, showButtonRequesting: false, showButtonType: action.showButtonType };
    case ActionType.FetchDailyPickupShowButtonStatusFailed:
      return { ...state, showButtonRequesting: false, showButtonFailed: true };

    case ActionType.FetchDailyLikeRecommendUsersRequested:
      return at(state, { fetchRequesting: true, fetchFailed: false });
    case ActionType.FetchDailyLikeRecommendUsersSuccessed:
      return at(state, { fetchRequesting: false, userProfiles: action.profiles });
    case ActionType.FetchDailyLikeRecommendUsersFailed:
      // The one that is held may be yesterday's.
      return at(state, { ...ended, fetchFailed: true, userProfiles: undefined });
    case ActionType.ResetDailyLikeRecommendCompletion:
      return at(state, ended);
    case FreeLike.FreeLikeRequest:
      return action.freeLikeRelationType === RelationType.DailyLikeRecommend
        ? at(state, { fetchRequesting: true, likeCompletion: false, likedIds: action.targetUserIds.join() })
        : state;
    case FreeLike.FreeLikeSuccess:
      return action.freeLikedUserIds.join() === state.likeRecommend.likedIds
        ? at(state, { ...ended, likeCompletion: true })
        : state;
    case FreeLike.FreeLikeFailure:
      return action.targetUserIds?.join() === state.likeRecommend.likedIds ? at(state, ended) : state;
    default:
      return state;
  }
}

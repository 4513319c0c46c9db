import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';

import { ActionType, type FreeLikeAction } from './actions';

type Members = readonly number[];

/** Likes that cost nothing: those under way, and whom they have reached. */
export interface FreeLikeState {
  /** The members of each request under way. */
  underWay: readonly Members[];
  /** Of the latest request. */
  targetUserIds: Members;
  /** All who were liked since the list was last emptied. */
  freeLikedUserIds: Members;
  requesting?: boolean;
  completion?: boolean;
  error?: Failure | true;
}

const initialState: FreeLikeState = { underWay: [], targetUserIds: [], freeLikedUserIds: [] };

/** One of several may end: the others are still under way. */
function ended(state: FreeLikeState, members: Members = state.targetUserIds): FreeLikeState {
  const underWay = state.underWay.filter((others) => others.join() !== members.join());
  return { ...state, underWay, requesting: underWay.length > 0 };
}

export function freeLikeReducer(state = initialState, unknown: UnknownAction): FreeLikeState {
  const action = unknown as FreeLikeAction;
  switch (action.type) {
    case ActionType.FreeLikeRequest: {
      const { targetUserIds } = action;
      return { ...state, requesting: true, targetUserIds, underWay: [...state.underWay, targetUserIds] };
    }
    case ActionType.FreeLikeFailure:
      return { ...ended(state, action.targetUserIds), targetUserIds: [], error: action.error ?? true };
    case ActionType.FreeLikeSuccess: {
      const freeLikedUserIds = [...state.freeLikedUserIds, ...action.freeLikedUserIds];
      return { ...ended(state, action.freeLikedUserIds), completion: true, freeLikedUserIds };
    }
    case ActionType.ResetFreeLikedUsersList:
      return { ...state, freeLikedUserIds: [] };
    case ActionType.ResetFreeLike: {
      const { freeLikedUserIds, underWay } = state;
      return { ...initialState, freeLikedUserIds, underWay, requesting: underWay.length > 0 };
    }
    default:
      return state;
  }
}

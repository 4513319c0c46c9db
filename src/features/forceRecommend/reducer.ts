import type { UnknownAction } from 'redux';

import { ActionType, type ForceRecommendAction } from './actions';
import type { RecommendedMember } from './records';

/** Whom a new member may like at no cost before the home opens; each page takes the place of the one before. */
export interface ForceRecommendState {
  fetchingUser: boolean;
  failedFetchUser: boolean;
  fetchedUsers: readonly RecommendedMember[];
  /** The page that the next request asks for. */
  pageNumber: number;
  refreshing: boolean;
  totalCount: number;
}

export const initialState: ForceRecommendState = {
  fetchingUser: false,
  failedFetchUser: false,
  fetchedUsers: [],
  pageNumber: 1,
  refreshing: false,
  totalCount: 0,
};

export function forceRecommendReducer(state = initialState, unknown: UnknownAction): ForceRecommendState {
  const action = unknown as ForceRecommendAction;
  switch (action.type) {
    case ActionType.FetchForceRecommendRequest:
      return { ...state, fetchingUser: true, failedFetchUser: false };
    case ActionType.RefreshForceRecommend:
      return { ...state, refreshing: true };
    case ActionType.FetchForceRecommendSucceed: {
      const { profiles, totalCount } = action.response;
      return { ...state, fetchingUser: false, refreshing: false, fetchedUsers: profiles, totalCount };
    }
    case ActionType.FetchForceRecommendFailed:
      return { ...state, failedFetchUser: true, fetchingUser: false, refreshing: false };
    case ActionType.IncrementPageNumber:
      return { ...state, pageNumber: state.pageNumber + 1 };
    case ActionType.ResetPageNumberAction:
      return { ...state, pageNumber: 1 };
    case ActionType.UpdateForceRecommendItem: {
      const { userIds, updateProfileParams } = action;
      if (!state.fetchedUsers.some(({ userId }) => userIds.includes(userId))) return state;
      return {
        ...state,
        fetchedUsers: state.fetchedUsers.map((user) =>
          userIds.includes(user.userId) ? { ...user, ...updateProfileParams } : user,
        ),
      };
    }
    default:
      return state;
  }
}

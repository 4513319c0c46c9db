import type { UnknownAction } from 'redux';

import type { GeneralProfileRecord } from '@/api/profileRecords';

import { ActionType, type LikesAction } from './actions';

export interface LikesState {
  unreadLikesCount?: number;
  firstLike?: GeneralProfileRecord;
}

const initialState: LikesState = {};

export function likesReducer(state = initialState, unknown: UnknownAction): LikesState {
  const action = unknown as LikesAction;
  switch (action.type) {
    case ActionType.UnreadLikesCountReceived:
    case ActionType.SetUnreadLikesCount:
      return { ...state, unreadLikesCount: action.unreadLikesCount };
    case ActionType.SetFirstLike:
      return { ...state, firstLike: action.profile };
    default:
      return state;
  }
}

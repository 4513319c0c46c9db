import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';

import { ActionType, type LikeAction } from './actions';

export interface LikeState {
  requesting?: boolean;
  /** The latest like arrived while it was still waited for. */
  completion?: boolean;
  /** Whom the latest like was for. */
  targetUserId?: number;
  /** The room of the match that the latest like made. */
  roomId?: string;
  error?: Failure | true;
}

const initialState: LikeState = {};

export function likeReducer(state = initialState, unknown: UnknownAction): LikeState {
  const action = unknown as LikeAction;
  switch (action.type) {
    case ActionType.LikeRequest:
      return { ...state, requesting: true, targetUserId: action.targetUserId };
    case ActionType.LikeFailure:
      return { ...state, requesting: false, error: action.error ?? true };
    case ActionType.LikeSuccess:
      return { ...state, requesting: false, completion: state.requesting, roomId: action.roomId };
    case ActionType.ResetLike:
      return initialState;
    default:
      return state;
  }
}

import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';

import { ActionType, type FavoriteAction, type Operator } from './actions';

interface Change {
  targetUserId: number;
  operator: Operator;
}

/** How the latest change of the member's favorites went, and whom it was about. The members are in the slice `favoriteReducer`. */
export interface FavoriteState {
  requesting?: Change;
  completion?: Change;
  error?: Failure | true;
}

const initialState: FavoriteState = {};

/** Another member's request goes on. */
const answered = (state: FavoriteState, targetUserId: number): FavoriteState =>
  state.requesting?.targetUserId === targetUserId ? { ...state, requesting: undefined } : state;

export function favoriteReducer(state = initialState, unknown: UnknownAction): FavoriteState {
  const action = unknown as FavoriteAction;
  switch (action.type) {
    case ActionType.OperateFavoriteRequest: {
      const { targetUserId, operator } = action;
      return { requesting: { targetUserId, operator } };
    }
    case ActionType.OperateFavoriteFailure:
      return { ...answered(state, action.targetUserId), error: action.error ?? true };
    case ActionType.OperateFavoriteSuccess: {
      const { targetUserId, operator } = action;
      return { ...answered(state, targetUserId), completion: { targetUserId, operator } };
    }
    case ActionType.ResetFavorite:
      return initialState;
    default:
      return state;
  }
}

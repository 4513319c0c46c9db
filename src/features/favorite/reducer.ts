import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';

import { ActionType, type FavoriteAction } from './actions';

/** How the latest change of the member's favorites went. Who they are is in `favoriteReducer`. */
export interface FavoriteState {
  requesting?: boolean;
  completion?: boolean;
  error?: Failure | true;
}

const initialState: FavoriteState = {};

export function favoriteReducer(state = initialState, unknown: UnknownAction): FavoriteState {
  const action = unknown as FavoriteAction;
  switch (action.type) {
    case ActionType.OperateFavoriteRequest:
      return { requesting: true };
    case ActionType.OperateFavoriteFailure:
      return { ...state, requesting: false, error: action.error ?? true };
    case ActionType.OperateFavoriteSuccess:
      return { ...state, requesting: false, completion: true };
    case ActionType.ResetFavorite:
      return initialState;
    default:
      return state;
  }
}

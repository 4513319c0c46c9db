import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';

import { ActionType, type ExchangeOfLikesAction } from './actions';

/** The exchange of points for likes that is under way. */
export interface ExchangeOfLikesState {
  requesting: boolean;
  /** Why the last one wasn't made, as far as anybody can tell. */
  error?: Failure | true;
}

const initialState: ExchangeOfLikesState = { requesting: false };

export function exchangeOfLikesReducer(state = initialState, unknown: UnknownAction): ExchangeOfLikesState {
  const action = unknown as ExchangeOfLikesAction;
  switch (action.type) {
    case ActionType.ExchangeWithPointsRequest:
      return { ...state, requesting: true };
    case ActionType.ExchangeWithPointsFailure:
      return { requesting: false, error: action.error ?? true };
    case ActionType.ExchangeWithPointsSuccess:
      return { requesting: false };
    default:
      return state;
  }
}

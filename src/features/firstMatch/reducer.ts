import type { UnknownAction } from 'redux';

import { ActionType, type FirstMatchAction } from './actions';

/** What the member has seen, and wants to see, of the screen that celebrates a match. */
export interface FirstMatchState {
  /** The page for the very first match has been shown. */
  isMatched: boolean;
  /** Further matches lead straight to the chat. */
  dontDisplayNextTime: boolean;
}

const initialState: FirstMatchState = { isMatched: false, dontDisplayNextTime: false };

export function firstMatchReducer(state = initialState, unknown: UnknownAction): FirstMatchState {
  const action = unknown as FirstMatchAction;
  switch (action.type) {
    case ActionType.SetIsMatched:
      return { ...state, isMatched: action.isMatched };
    case ActionType.SetDontDisplayNextTime:
      return { ...state, dontDisplayNextTime: action.dontDisplayNextTime };
    default:
      return state;
  }
}

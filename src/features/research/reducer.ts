import type { UnknownAction } from 'redux';

import { ActionType, type ResearchAction } from './actions';

/** How the latest request for research on a member stands, whoever the member was. */
export interface ResearchState {
  requesting: boolean;
  failed: boolean;
  succeeded: boolean;
}

const initialState: ResearchState = { requesting: false, failed: false, succeeded: false };

export function researchReducer(state = initialState, unknown: UnknownAction): ResearchState {
  const action = unknown as ResearchAction;
  switch (action.type) {
    case ActionType.ResearchUserRequest:
      return { ...initialState, requesting: true };
    case ActionType.ResearchUserFailure:
      return { ...initialState, failed: true };
    case ActionType.ResearchUserSuccess:
      return { ...initialState, succeeded: true };
    default:
      return state;
  }
}

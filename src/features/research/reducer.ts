import type { UnknownAction } from 'redux';

import { ActionType, type ResearchAction } from './actions';

/** How the latest request for research on a member stands, whoever the member was. */
export interface ResearchState {
  requesting: boolean;
  failed: boolean;
  succeeded: boolean;
  /** On whom it is under way: each of them can be asked about by themselves. */
  userIds: readonly number[];
}

const initialState: ResearchState = { requesting: false, failed: false, succeeded: false, userIds: [] };

const without = ({ userIds }: ResearchState, userId: number) => userIds.filter((id) => id !== userId);

export function researchReducer(state = initialState, unknown: UnknownAction): ResearchState {
  const action = unknown as ResearchAction;
  switch (action.type) {
    case ActionType.ResearchUserRequest:
      return { ...initialState, requesting: true, userIds: [...state.userIds, action.userId] };
    case ActionType.ResearchUserFailure:
      return { ...initialState, failed: true, userIds: without(state, action.userId) };
    case ActionType.ResearchUserSuccess:
      return { ...initialState, succeeded: true, userIds: without(state, action.userId) };
    default:
      return state;
  }
}

import type { UnknownAction } from 'redux';

import { ActionType, type DateAreaAction } from './actions';
import type { DateAreaListItem } from './records';

export interface DateAreaState {
  requesting: boolean;
  /** Absent until fetched, and again after a failure. */
  listItems?: DateAreaListItem[];
}

const initialState: DateAreaState = { requesting: false };

export function dateAreaReducer(state = initialState, unknown: UnknownAction): DateAreaState {
  const action = unknown as DateAreaAction;
  switch (action.type) {
    case ActionType.FetchDateAreaRequested:
      return { ...state, requesting: true };
    case ActionType.FetchDateAreaSuccess:
      return { requesting: false, listItems: action.listItems };
    case ActionType.FetchDateAreaFailed:
      return { requesting: false };
    default:
      return state;
  }
}

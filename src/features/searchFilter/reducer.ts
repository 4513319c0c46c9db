import type { UnknownAction } from 'redux';

import { ActionType, type SearchFilterAction } from './actions';
import type { SearchFilterSet } from './records';

export interface SearchFilterState {
  /** The set that the filter screen edits. */
  tempSelectedFilters?: SearchFilterSet;
  /** The working copy of the one pop-up that is open on it. */
  tempModalFilters?: SearchFilterSet;
}

const initialState: SearchFilterState = {};

export function searchFilterReducer(state = initialState, unknown: UnknownAction): SearchFilterState {
  const action = unknown as SearchFilterAction;
  switch (action.type) {
    case ActionType.SaveTempSelectedFilters:
      return { ...state, tempSelectedFilters: state.tempModalFilters };
    case ActionType.ClearTempModalFilters:
      return { ...state, tempModalFilters: undefined };
    default:
      return state;
  }
}

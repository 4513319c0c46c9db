import type { UnknownAction } from 'redux';

import { ActionType, type MatchedUserFilterSettingAction } from './actions';
import type { MatchFilterSet, SearchFilterOptionsId } from './records';

/** What narrows the lists of the Talk tab. The search has filters of its own. */
export interface MatchedUserFilterSettingState {
  /** Applied: what the lists are asked for with. */
  selectedFilters: MatchFilterSet | null;
  /** Being chosen. */
  tempSelectedFilters: MatchFilterSet | null;
}

const initialState: MatchedUserFilterSettingState = { selectedFilters: null, tempSelectedFilters: null };

function toggled(set: MatchFilterSet | null, filterId: SearchFilterOptionsId): MatchFilterSet {
  const { [filterId]: isOn, ...others } = set ?? {};
  return isOn ? others : { ...others, [filterId]: { isSelected: true } };
}

export function matchedUserFilterSettingReducer(
  state = initialState,
  unknown: UnknownAction,
): MatchedUserFilterSettingState {
  const action = unknown as MatchedUserFilterSettingAction;
  switch (action.type) {
    case ActionType.SaveSelectedFilters:
      return { ...state, selectedFilters: state.tempSelectedFilters };
    case ActionType.SaveTempSelectedToggleFilters:
      return { ...state, tempSelectedFilters: toggled(state.tempSelectedFilters, action.filterId) };
    default:
      return state;
  }
}

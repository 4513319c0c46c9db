import type { UnknownAction } from 'redux';

import {
  resetSpecificTempModalFilterConverter,
  tempSelectedFiltersHandler,
  tempSelectedFiltersToggleHandler,
} from '@/features/searchFilter/filterSets';

import { ActionType, type MatchedUserFilterSettingAction } from './actions';
import type { FilterItem } from './catalogue';
import type { MatchFilterSet } from './records';

/** What narrows the lists of the Talk tab. The search has filters of its own. */
export interface MatchedUserFilterSettingState {
  /** Applied: what the lists are asked for with. */
  selectedFilters: MatchFilterSet | null;
  /** Being chosen. */
  tempSelectedFilters: MatchFilterSet | null;
  /** The working copy of the one filter whose options are open. */
  tempModalFilters: MatchFilterSet | null;
  isVisibleFilterSettingModal: boolean;
  /** The filter whose options are shown alone. */
  filterItem?: FilterItem;
  /** Whether others see that the member is free for a date today, as the service knows it; absent while that isn't known. */
  canDateToday?: boolean;
  /** What the member wants that to be, until the service has answered. */
  wantedCanDateToday?: boolean;
}

const initialState: MatchedUserFilterSettingState = {
  selectedFilters: null,
  tempSelectedFilters: null,
  tempModalFilters: null,
  isVisibleFilterSettingModal: false,
};

/** An answer about what the member no longer wants leaves the later wish as it is. */
const withAnswer = (state: MatchedUserFilterSettingState, answered: boolean) =>
  state.wantedCanDateToday === answered ? { ...state, wantedCanDateToday: undefined } : state;

export function matchedUserFilterSettingReducer(
  state = initialState,
  unknown: UnknownAction,
): MatchedUserFilterSettingState {
  const action = unknown as MatchedUserFilterSettingAction;
  switch (action.type) {
    case ActionType.SetIsVisibleFilterSettingModal:
      return { ...state, isVisibleFilterSettingModal: action.isVisible, filterItem: action.filterItem };

    case ActionType.UpdateCanDateToday:
      return { ...state, wantedCanDateToday: action.canDateToday };
    case ActionType.UpdateCanDateTodayFailed:
      return {
        ...withAnswer(state, action.canDateToday),
        canDateToday: action.isUnclear ? undefined : state.canDateToday,
      };
    case ActionType.SetCanDateToday:
      return { ...withAnswer(state, action.canDateToday), canDateToday: action.canDateToday };

    case ActionType.SaveSelectedFilters:
      return { ...state, selectedFilters: state.tempSelectedFilters };
    case ActionType.SetTempSelectedFilters:
      return { ...state, tempSelectedFilters: state.selectedFilters };
    case ActionType.SaveTempSelectedFilters:
      return { ...state, tempSelectedFilters: state.tempModalFilters };
    case ActionType.SaveTempSelectedToggleFilters:
      return {
        ...state,
        tempSelectedFilters: tempSelectedFiltersToggleHandler(state.tempSelectedFilters, action.filterId),
      };
    case ActionType.ClearTempSelectedFilters:
      return { ...state, tempSelectedFilters: null };

    case ActionType.SetTempModalFilters:
      return { ...state, tempModalFilters: state.tempSelectedFilters };
    case ActionType.SaveTempModalFilters: {
      const { filterId, filterOptionId, name, isSingleOption } = action;
      const set = state.tempModalFilters;
      return {
        ...state,
        tempModalFilters: tempSelectedFiltersHandler(set, filterId, filterOptionId, name, isSingleOption),
      };
    }
    case ActionType.ResetSpecificTempModalFilter:
      return {
        ...state,
        tempModalFilters: resetSpecificTempModalFilterConverter(state.tempModalFilters, action.filterId),
      };
    case ActionType.SaveTempModalRangeFilters:
      return {
        ...state,
        tempModalFilters: {
          ...state.tempModalFilters,
          [action.searchFilterType]: action.rangeFilterForDispatch,
        },
      };
    default:
      return state;
  }
}

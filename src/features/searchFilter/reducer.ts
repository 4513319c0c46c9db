/*
 * Keeps the filter masters and three stages of one filter set: what is searched for, what the
 * screen edits and what an open pop-up edits. Opening a stage copies the set down from the stage
 * above, and saving hands it back up, so a stage can be dropped without touching the one above.
 * The copies are plain references, which works because every change builds a new set through the
 * helpers or a spread. An undefined set means that no filter is on.
 */
import type { UnknownAction } from 'redux';

import { ActionType, type SearchFilterAction } from './actions';
import { SearchFilterOptionsId, type SearchFilterSet } from './filters';
import {
  resetSpecificTempModalFilterConverter,
  tempSelectedFiltersHandler,
  tempSelectedFiltersToggleHandler,
  without,
} from './filterSets';
import type { ProfileMasters } from './records';

export interface SearchFilterState {
  requesting: boolean;
  /** What the service offers for each filter. */
  filters?: ProfileMasters;
  /** What every search asks for. */
  selectedFilters?: SearchFilterSet;
  /** The set that the filter screen edits. */
  tempSelectedFilters?: SearchFilterSet;
  /** The working copy of the one pop-up that is open on it. */
  tempModalFilters?: SearchFilterSet;
  /**
   * Set by a failed fetch and cleared by the next request, not by success.
   */
  errorMessage?: string;
}

const initialState: SearchFilterState = { requesting: false };

/**
 * Returns the given set itself, or undefined, when there is no free word, so callers can detect a
 * change by identity.
 */
const withoutFreeWord = (set: SearchFilterSet | undefined) =>
  set && SearchFilterOptionsId.FreeWriting in set ? without(set, SearchFilterOptionsId.FreeWriting) : set;

export function searchFilterReducer(state = initialState, unknown: UnknownAction): SearchFilterState {
  // The cast only gives the switch its types; actions of other features arrive here too and fall
  // to the default.
  const action = unknown as SearchFilterAction;
  switch (action.type) {
    case ActionType.FiltersFetchRequested:
      return { ...state, requesting: true, errorMessage: undefined };
    case ActionType.FiltersFetchSucceeded:
      return { ...state, requesting: false, filters: action.filters };
    case ActionType.FiltersFetchFailed:
      // The masters of an earlier run still serve.
      return { ...state, requesting: false, errorMessage: action.errorMessage };
    // The edited set stays in place after saving, so both stages then share one object.
    case ActionType.SaveSelectedFilters:
      return { ...state, selectedFilters: state.tempSelectedFilters };
    case ActionType.ClearSelectedFilters:
      return { ...state, selectedFilters: undefined };
    case ActionType.SetTempSelectedFilters:
      return { ...state, tempSelectedFilters: state.selectedFilters };
    // Takes the pop-up's set whole, even when it is undefined, so the pop-up must have been filled
    // by SetTempModalFilters first or the screen's filters are lost.
    case ActionType.SaveTempSelectedFilters:
      return { ...state, tempSelectedFilters: state.tempModalFilters };
    case ActionType.SaveTempSelectedToggleFilters:
      return {
        ...state,
        tempSelectedFilters: tempSelectedFiltersToggleHandler(state.tempSelectedFilters, action.filterId),
      };
    case ActionType.ClearTempSelectedFilters:
      return { ...state, tempSelectedFilters: undefined };
    case ActionType.SaveTempFreeWritingSelectedFilters:
      return {
        ...state,
        tempSelectedFilters: {
          ...state.tempSelectedFilters,
          [SearchFilterOptionsId.FreeWriting]: { text: action.text },
        },
      };
    case ActionType.ClearTempFreeWritingSelectedFilters: {
      // A set without a free word stays the very same, so that no list starts again.
      const selectedFilters = withoutFreeWord(state.selectedFilters);
      const tempSelectedFilters = withoutFreeWord(state.tempSelectedFilters);
      // Both sets must be unchanged; if either lost its free word, a new state is needed.
      const isSame =
        selectedFilters === state.selectedFilters && tempSelectedFilters === state.tempSelectedFilters;
      return isSame ? state : { ...state, selectedFilters, tempSelectedFilters };
    }
    case ActionType.SetTempModalFilters:
      return { ...state, tempModalFilters: state.tempSelectedFilters };
    // With options 1 and 13 chosen, a tap on 1 leaves 13; a tap on 2 as a single option leaves
    // only 2.
    case ActionType.SaveTempModalFilters: {
      const { filterId, filterOptionId, name, isSingleOption } = action;
      return {
        ...state,
        tempModalFilters: tempSelectedFiltersHandler(
          state.tempModalFilters,
          filterId,
          filterOptionId,
          name,
          isSingleOption,
        ),
      };
    }
    case ActionType.ResetSpecificTempModalFilter:
      return {
        ...state,
        tempModalFilters: resetSpecificTempModalFilterConverter(state.tempModalFilters, action.filterId),
      };
    case ActionType.ClearTempModalFilters:
      return { ...state, tempModalFilters: undefined };
    // The new range replaces the earlier one as a whole, while other filters stay.
    case ActionType.SaveTempModalRangeFilters:
      return {
        ...state,
        tempModalFilters: {
          ...state.tempModalFilters,
          [action.searchFilterType]: action.rangeFilterForDispatch,
        },
      };
    // Returning the very same state tells the store's readers that nothing changed.
    default:
      return state;
  }
}

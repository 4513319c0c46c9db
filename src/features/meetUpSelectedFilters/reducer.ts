/*
 * Keeps the three filter sets and carries a choice through them: applied to temporary to modal on
 * the way in, and back again on the way out. Copying hands over the same object, so two sets may
 * be one and the same until one is edited. An edit therefore has to build a new set; changing one
 * in place would alter the applied filters before they are saved.
 */
import type { UnknownAction } from 'redux';

import { SearchFilterOptionsId, type SearchFilterSet } from '@/features/searchFilter/filters';
import {
  resetSpecificTempModalFilterConverter,
  tempSelectedFiltersHandler,
} from '@/features/searchFilter/filterSets';

import { ActionType, type MeetUpSelectedFiltersAction } from './actions';

/** The filters of the meet-up board: twin of `searchFilter`, whose masters and sets it shares. */
export interface MeetUpSelectedFiltersState {
  /** What the meet-up board is narrowed to. */
  selectedFilters: SearchFilterSet | null;
  /** The set that the filter screen edits. */
  tempSelectedFilters: SearchFilterSet | null;
  /** The working copy of the one pop-up that is open on it. */
  tempModalFilters: SearchFilterSet | null;
}

/**
 * Null stands for no filters, and each set starts that way.
 */
const initialState: MeetUpSelectedFiltersState = {
  selectedFilters: null,
  tempSelectedFilters: null,
  tempModalFilters: null,
};

export function meetUpSelectedFiltersReducer(
  state = initialState,
  unknown: UnknownAction,
): MeetUpSelectedFiltersState {
  const action = unknown as MeetUpSelectedFiltersAction;
  switch (action.type) {
    case ActionType.SaveMeetUpSelectedFilters:
      // Replaces the applied set as a whole, so a filter missing from the temporary set no longer
      // narrows the board. A temporary set of null lifts all of them.
      return { ...state, selectedFilters: state.tempSelectedFilters };
    case ActionType.SetMeetUpTempSelectedFilters:
      // Starts over from what is applied; edits that were not saved are lost.
      return { ...state, tempSelectedFilters: state.selectedFilters };
    case ActionType.SaveTempFreeWritingMeetUpSelectedFilters:
      // Spreading null gives nothing, so this also works on an empty set: null with the text 'tea'
      // becomes a set with just the free text { text: 'tea' }.
      return {
        ...state,
        tempSelectedFilters: {
          ...state.tempSelectedFilters,
          [SearchFilterOptionsId.FreeWriting]: { text: action.text },
        },
      };
    case ActionType.ClearTempFreeWritingMeetUpSelectedFilters:
      // The helper is the one that the pop-up uses, here given the temporary set.
      return {
        ...state,
        tempSelectedFilters: resetSpecificTempModalFilterConverter(
          state.tempSelectedFilters,
          SearchFilterOptionsId.FreeWriting,
        ),
      };
    case ActionType.SaveTempMeetUpSelectedFilters:
      // Replaced, not merged. The modal set must have been filled from the temporary one before,
      // or the filters chosen earlier would be lost here.
      return { ...state, tempSelectedFilters: state.tempModalFilters };
    case ActionType.ClearTempMeetUpSelectedFilters:
      return { ...state, tempSelectedFilters: null };
    case ActionType.SetTempMeetUpModalFilters:
      // The pop-up begins with all temporary filters, not just its own, so that they are still
      // there when its set is taken over.
      return { ...state, tempModalFilters: state.tempSelectedFilters };
    case ActionType.SaveMeetUpTempModalFilters: {
      // The temporary set stays as it is, so a pop-up closed without taking over its choice leaves
      // no trace there.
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
    case ActionType.ResetSpecificMeetUpTempModalFilter:
      return {
        ...state,
        tempModalFilters: resetSpecificTempModalFilterConverter(state.tempModalFilters, action.filterId),
      };
    case ActionType.ClearTempMeetUpModalFilters:
      return { ...state, tempModalFilters: null };
    case ActionType.SaveMeetUpTempModalRangeFilters:
      // Other filters are kept and an earlier range of this type is overwritten. As above, a set
      // of null is no obstacle.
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

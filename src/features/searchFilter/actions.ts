/*
 * Builds the plain actions of the search filters and unites their types. They fall into four
 * groups: the masters, the selected set, the temporary set and the modal set. Actions that concern
 * a whole set carry no payload, so whoever handles them must already hold the sets.
 */
import type { ActionsOf } from '@/workflow/actionsOf';

import type { ProfileMasters, RangeFilter, SearchFilterOptionsId } from './records';

/**
 * `as const` keeps each value a literal type; as plain strings they could not tell the actions of
 * the union apart.
 */
export const ActionType = {
  FiltersFetchRequested: 'FiltersFetchRequested',
  FiltersFetchSucceeded: 'FiltersFetchSucceeded',
  FiltersFetchFailed: 'FiltersFetchFailed',
  SaveSelectedFilters: 'SaveSelectedFilters',
  ClearSelectedFilters: 'ClearSelectedFilters',
  SetTempSelectedFilters: 'SetTempSelectedFilters',
  SaveTempSelectedFilters: 'SaveTempSelectedFilters',
  SaveTempSelectedToggleFilters: 'SaveTempSelectedToggleFilters',
  ClearTempSelectedFilters: 'ClearTempSelectedFilters',
  SaveTempFreeWritingSelectedFilters: 'SaveTempFreeWritingSelectedFilters',
  ClearTempFreeWritingSelectedFilters: 'ClearTempFreeWritingSelectedFilters',
  SetTempModalFilters: 'SetTempModalFilters',
  SaveTempModalFilters: 'SaveTempModalFilters',
  ResetSpecificTempModalFilter: 'ResetSpecificTempModalFilter',
  ClearTempModalFilters: 'ClearTempModalFilters',
  SaveTempModalRangeFilters: 'SaveTempModalRangeFilters',
} as const;

// The masters: what there is to choose from.
export const filtersFetchRequested = () => ({ type: ActionType.FiltersFetchRequested });
/**
 * Takes the options already arranged by filter, as `mastersByFilter` returns them, not the list
 * that the service sends.
 */
export const filtersFetchSucceeded = (filters: ProfileMasters) => ({
  type: ActionType.FiltersFetchSucceeded,
  filters,
});
/**
 * The failure travels as text and not as an error object, so the action stays plain data.
 */
export const filtersFetchFailed = (errorMessage: string) => ({
  type: ActionType.FiltersFetchFailed,
  errorMessage,
});

// The selected set: what every search asks for.
export const saveSelectedFilters = () => ({ type: ActionType.SaveSelectedFilters });
export const clearSelectedFilters = () => ({ type: ActionType.ClearSelectedFilters });

// The temporary set: what the filter screen edits.
export const setTempSelectedFilters = () => ({ type: ActionType.SetTempSelectedFilters });
/** What was chosen in the open pop-up is taken over. */
export const saveTempSelectedFilters = () => ({ type: ActionType.SaveTempSelectedFilters });
/**
 * A toggle has no options, so the filter's id is all there is to say. The action does not tell
 * whether it goes on or off.
 */
export const saveTempSelectedToggleFilters = (filterId: SearchFilterOptionsId) => ({
  type: ActionType.SaveTempSelectedToggleFilters,
  filterId,
});
export const clearTempSelectedFilters = () => ({ type: ActionType.ClearTempSelectedFilters });
/**
 * Only one filter takes free text, so no filter id is needed.
 */
export const saveTempFreeWritingSelectedFilters = (text: string) => ({
  type: ActionType.SaveTempFreeWritingSelectedFilters,
  text,
});
/** Takes the free word out of the selected set as well. */
export const clearTempFreeWritingSelectedFilters = () => ({
  type: ActionType.ClearTempFreeWritingSelectedFilters,
});

// The modal set: the working copy of the one pop-up that is open.
export const setTempModalFilters = () => ({ type: ActionType.SetTempModalFilters });
/**
 * `isSingleOption` is false unless given, so a filter that allows at most one option, such as
 * LastLogin in the catalogue, has to pass true.
 */
export const saveTempModalFilters = (
  filterId: SearchFilterOptionsId,
  filterOptionId: number | string,
  name: string,
  isSingleOption = false,
) => ({ type: ActionType.SaveTempModalFilters, filterId, filterOptionId, name, isSingleOption });
/**
 * Names the one filter to reset, whereas `clearTempModalFilters` names none.
 */
export const resetSpecificTempModalFilter = (filterId: SearchFilterOptionsId) => ({
  type: ActionType.ResetSpecificTempModalFilter,
  filterId,
});
export const clearTempModalFilters = () => ({ type: ActionType.ClearTempModalFilters });
/**
 * The filter's id is called `searchFilterType` here, not `filterId` as in the actions above, so a
 * handler shared with them would not find it.
 */
export const saveTempModalRangeFilters = (
  searchFilterType: SearchFilterOptionsId,
  rangeFilterForDispatch: RangeFilter,
) => ({ type: ActionType.SaveTempModalRangeFilters, searchFilterType, rangeFilterForDispatch });

/**
 * The module imports its own type, which leaves nothing at run time, so the union follows the
 * exported creators without a list to maintain.
 */
export type SearchFilterAction = ActionsOf<typeof import('./actions')>;

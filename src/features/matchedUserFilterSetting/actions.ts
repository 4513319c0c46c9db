import type { RangeFilter } from '@/features/searchFilter/filters';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { FilterItem } from './catalogue';
import type { SearchFilterOptionsId } from './records';

/** Named apart from the search's own filter actions, which every reducer hears too. */
export const ActionType = {
  SetIsVisibleFilterSettingModal: 'SetIsVisibleFilterSettingModal',
  UpdateCanDateToday: 'UpdateCanDateToday',
  UpdateCanDateTodayFailed: 'UpdateCanDateTodayFailed',
  FetchCanDateToday: 'FetchCanDateToday',
  SetCanDateToday: 'SetCanDateToday',
  SaveSelectedFilters: 'MatchedSaveSelectedFilters',
  SetTempSelectedFilters: 'MatchedSetTempSelectedFilters',
  SaveTempSelectedFilters: 'MatchedSaveTempSelectedFilters',
  SaveTempSelectedToggleFilters: 'MatchedSaveTempSelectedToggleFilters',
  ClearTempSelectedFilters: 'MatchedClearTempSelectedFilters',
  SetTempModalFilters: 'MatchedSetTempModalFilters',
  SaveTempModalFilters: 'MatchedSaveTempModalFilters',
  ResetSpecificTempModalFilter: 'MatchedResetSpecificTempModalFilter',
  SaveTempModalRangeFilters: 'MatchedSaveTempModalRangeFilters',
} as const;

/** With a filter, the sheet shows nothing but its options. */
export const setIsVisibleMatchedUserFilterSettingModal = (isVisible: boolean, filterItem?: FilterItem) => ({
  type: ActionType.SetIsVisibleFilterSettingModal,
  isVisible,
  filterItem,
});

/** Whether the member is free for a date today, as others see it. */
export const updateCanDateToday = (canDateToday: boolean) => ({
  type: ActionType.UpdateCanDateToday,
  canDateToday,
});
/** `isUnclear`: nobody can tell what others see now. */
export const updateCanDateTodayFailed = (canDateToday: boolean, isUnclear = false) => ({
  type: ActionType.UpdateCanDateTodayFailed,
  canDateToday,
  isUnclear,
});
export const fetchCanDateToday = () => ({ type: ActionType.FetchCanDateToday });
export const setCanDateToday = (canDateToday: boolean) => ({
  type: ActionType.SetCanDateToday,
  canDateToday,
});

/** Applies what was chosen. */
export const saveSelectedFilters = () => ({ type: ActionType.SaveSelectedFilters });
/** Goes back to what is applied. */
export const setTempSelectedFilters = () => ({ type: ActionType.SetTempSelectedFilters });
/** Takes over what was chosen for the one filter whose options were open. */
export const saveTempSelectedFilters = () => ({ type: ActionType.SaveTempSelectedFilters });
export const saveTempSelectedToggleFilters = (filterId: SearchFilterOptionsId) => ({
  type: ActionType.SaveTempSelectedToggleFilters,
  filterId,
});
export const clearTempSelectedFilters = () => ({ type: ActionType.ClearTempSelectedFilters });

/** Begins with the options of one filter; the next three change them. */
export const setTempModalFilters = () => ({ type: ActionType.SetTempModalFilters });
export const saveTempModalFilters = (
  filterId: SearchFilterOptionsId,
  filterOptionId: number | string,
  name: string,
  isSingleOption: boolean,
) => ({ type: ActionType.SaveTempModalFilters, filterId, filterOptionId, name, isSingleOption });
export const resetSpecificTempModalFilter = (filterId: SearchFilterOptionsId) => ({
  type: ActionType.ResetSpecificTempModalFilter,
  filterId,
});
export const saveTempModalRangeFilters = (
  searchFilterType: SearchFilterOptionsId,
  rangeFilterForDispatch: RangeFilter,
) => ({ type: ActionType.SaveTempModalRangeFilters, searchFilterType, rangeFilterForDispatch });

export type MatchedUserFilterSettingAction = ActionsOf<typeof import('./actions')>;

/*
 * Defines the actions that move filters between three sets: the applied one, the temporary one and
 * the modal one. Two of them copy towards the pop-up, applied to temporary and temporary to modal,
 * and two copy back the same way. The others change the temporary or the modal set alone. The
 * copying actions carry no data, as the reducer takes it from the state, so a set has to be filled
 * before it is copied on.
 */
import type { RangeFilter, SearchFilterOptionsId } from '@/features/searchFilter/filters';
import type { ActionsOf } from '@/workflow/actionsOf';

/**
 * `as const` keeps each value a literal type, by which the reducer's switch tells the actions
 * apart.
 */
export const ActionType = {
  SaveMeetUpSelectedFilters: 'SaveMeetUpSelectedFilters',
  SetMeetUpTempSelectedFilters: 'SetMeetUpTempSelectedFilters',
  SaveTempFreeWritingMeetUpSelectedFilters: 'SaveTempFreeWritingMeetUpSelectedFilters',
  ClearTempFreeWritingMeetUpSelectedFilters: 'ClearTempFreeWritingMeetUpSelectedFilters',
  SaveTempMeetUpSelectedFilters: 'SaveTempMeetUpSelectedFilters',
  ClearTempMeetUpSelectedFilters: 'ClearTempMeetUpSelectedFilters',
  SetTempMeetUpModalFilters: 'SetTempMeetUpModalFilters',
  SaveMeetUpTempModalFilters: 'SaveMeetUpTempModalFilters',
  ResetSpecificMeetUpTempModalFilter: 'ResetSpecificMeetUpTempModalFilter',
  ClearTempMeetUpModalFilters: 'ClearTempMeetUpModalFilters',
  SaveMeetUpTempModalRangeFilters: 'SaveMeetUpTempModalRangeFilters',
} as const;

/** The board is narrowed to what the filter screen holds. */
export const saveMeetUpSelectedFilters = () => ({ type: ActionType.SaveMeetUpSelectedFilters });

// The temporary set: what the filter screen edits.
export const setMeetUpTempSelectedFilters = () => ({ type: ActionType.SetMeetUpTempSelectedFilters });
/**
 * Goes straight into the temporary set, without passing through the modal one.
 */
export const saveTempFreeWritingMeetUpSelectedFilters = (text: string) => ({
  type: ActionType.SaveTempFreeWritingMeetUpSelectedFilters,
  text,
});
/**
 * Takes out the free text alone; the other temporary filters stay.
 */
export const clearTempFreeWritingMeetUpSelectedFilters = () => ({
  type: ActionType.ClearTempFreeWritingMeetUpSelectedFilters,
});
/** What was chosen in the open pop-up is taken over. */
export const saveTempMeetUpSelectedFilters = () => ({ type: ActionType.SaveTempMeetUpSelectedFilters });
/**
 * Empties the whole temporary set. The board keeps its filters until `saveMeetUpSelectedFilters`
 * follows.
 */
export const clearTempMeetUpSelectedFilters = () => ({ type: ActionType.ClearTempMeetUpSelectedFilters });

// The modal set: the working copy of the one pop-up that is open.
export const setTempMeetUpModalFilters = () => ({ type: ActionType.SetTempMeetUpModalFilters });
/**
 * Records a choice in the modal set only; it reaches the temporary one with
 * `saveTempMeetUpSelectedFilters`.
 */
export const saveMeetUpTempModalFilters = (
  filterId: SearchFilterOptionsId,
  filterOptionId: number | string,
  name: string,
  isSingleOption = false,
) => ({ type: ActionType.SaveMeetUpTempModalFilters, filterId, filterOptionId, name, isSingleOption });
/**
 * Resets one filter of the pop-up and leaves the others.
 */
export const resetSpecificMeetUpTempModalFilter = (filterId: SearchFilterOptionsId) => ({
  type: ActionType.ResetSpecificMeetUpTempModalFilter,
  filterId,
});
/**
 * If `saveTempMeetUpSelectedFilters` follows, the temporary set becomes empty too, because it is
 * replaced and not merged.
 */
export const clearTempMeetUpModalFilters = () => ({ type: ActionType.ClearTempMeetUpModalFilters });
/**
 * The new range takes the place of the earlier one under the same id; the two are not merged.
 */
export const saveMeetUpTempModalRangeFilters = (
  searchFilterType: SearchFilterOptionsId,
  rangeFilterForDispatch: RangeFilter,
) => ({ type: ActionType.SaveMeetUpTempModalRangeFilters, searchFilterType, rangeFilterForDispatch });

/**
 * Derived from the creators of this very module, so a new one needs no entry here.
 */
export type MeetUpSelectedFiltersAction = ActionsOf<typeof import('./actions')>;

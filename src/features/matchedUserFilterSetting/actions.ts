import type { SearchFilterOptionsId } from './records';

/** Named apart from the search's own filter actions, which every reducer hears too. */
export const ActionType = {
  SaveSelectedFilters: 'MatchedSaveSelectedFilters',
  SaveTempSelectedToggleFilters: 'MatchedSaveTempSelectedToggleFilters',
} as const;

/** Applies what was chosen. */
export const saveSelectedFilters = () => ({ type: ActionType.SaveSelectedFilters });
export const saveTempSelectedToggleFilters = (filterId: SearchFilterOptionsId) => ({
  type: ActionType.SaveTempSelectedToggleFilters,
  filterId,
});

export type MatchedUserFilterSettingAction = ReturnType<
  typeof saveSelectedFilters | typeof saveTempSelectedToggleFilters
>;

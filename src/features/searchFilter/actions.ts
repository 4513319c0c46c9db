export const ActionType = {
  FiltersFetchRequested: 'FiltersFetchRequested',
  SaveTempSelectedFilters: 'SaveTempSelectedFilters',
  ClearTempModalFilters: 'ClearTempModalFilters',
} as const;

export const filtersFetchRequested = () => ({ type: ActionType.FiltersFetchRequested });
/** What was chosen in the open pop-up is taken over. */
export const saveTempSelectedFilters = () => ({ type: ActionType.SaveTempSelectedFilters });
export const clearTempModalFilters = () => ({ type: ActionType.ClearTempModalFilters });

export type SearchFilterAction = ReturnType<
  typeof filtersFetchRequested | typeof saveTempSelectedFilters | typeof clearTempModalFilters
>;

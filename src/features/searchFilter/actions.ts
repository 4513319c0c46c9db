export const ActionType = {
  SaveTempSelectedFilters: 'SaveTempSelectedFilters',
  ClearTempModalFilters: 'ClearTempModalFilters',
} as const;

/** What was chosen in the open pop-up is taken over. */
export const saveTempSelectedFilters = () => ({ type: ActionType.SaveTempSelectedFilters });
export const clearTempModalFilters = () => ({ type: ActionType.ClearTempModalFilters });

export type SearchFilterAction = ReturnType<typeof saveTempSelectedFilters | typeof clearTempModalFilters>;

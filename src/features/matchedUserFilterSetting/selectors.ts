import type { RootState } from '@/store/rootReducer';

export const selectedFiltersSelector = (state: RootState) => state.matchedUserFilterSetting.selectedFilters;
export const tempSelectedFiltersSelector = (state: RootState) =>
  state.matchedUserFilterSetting.tempSelectedFilters;

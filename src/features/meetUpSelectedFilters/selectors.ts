import type { RootState } from '@/store/rootReducer';

export const selectedMeetUpFiltersSelector = (state: RootState) =>
  state.meetUpSelectedFilters.selectedFilters;

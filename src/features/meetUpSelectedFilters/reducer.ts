import type { SearchFilterSet } from '@/features/searchFilter/records';

export interface MeetUpSelectedFiltersState {
  /** What the meet-up board is narrowed to. */
  selectedFilters: SearchFilterSet | null;
}

const initialState: MeetUpSelectedFiltersState = { selectedFilters: null };

export const meetUpSelectedFiltersReducer = (state = initialState): MeetUpSelectedFiltersState => state;

/*
 * Reads the three filter sets and derives from them whether the board is narrowed and which free
 * text is being edited.
 */
import { SearchFilterOptionsId, type FreeWordFilter } from '@/features/searchFilter/filters';
import type { RootState } from '@/store/rootReducer';

export const selectedMeetUpFiltersSelector = (state: RootState) =>
  state.meetUpSelectedFilters.selectedFilters;
/**
 * Counts the keys of the applied set: null and {} give false, a single filter gives true.
 */
export const isMeetUpFilteredSelector = (state: RootState) =>
  Object.keys(selectedMeetUpFiltersSelector(state) ?? {}).length > 0;
export const tempMeetUpSelectedFiltersSelector = (state: RootState) =>
  state.meetUpSelectedFilters.tempSelectedFilters;
export const tempMeetUpModalFiltersSelector = (state: RootState) =>
  state.meetUpSelectedFilters.tempModalFilters;

/**
 * One shared object, so that the selector returns the same reference each time and causes no
 * needless rendering.
 */
const noFreeWord: FreeWordFilter = { text: '' };

/**
 * Reads the temporary set, so it shows text that is not applied yet.
 */
export const freewritingSelector = (state: RootState) =>
  (tempMeetUpSelectedFiltersSelector(state)?.[SearchFilterOptionsId.FreeWriting] as
    FreeWordFilter | undefined) ?? noFreeWord;

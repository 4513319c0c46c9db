/*
 * Reads the filter masters and the stages of the filter set from the store.
 */
import type { RootState } from '@/store/rootReducer';

import { SearchFilterOptionsId, type FreeWordFilter } from './filters';

/**
 * One shared object, so that the selector returns the same reference each time and doesn't make
 * its readers render again.
 */
const noFreeWord: FreeWordFilter = { text: '' };

export const searchFiltersSelector = (state: RootState) => state.searchFilter.filters;
export const selectedFiltersSelector = (state: RootState) => state.searchFilter.selectedFilters;
export const tempSelectedFiltersSelector = (state: RootState) => state.searchFilter.tempSelectedFilters;
/**
 * Turns a missing set into null.
 */
export const tempModalFiltersSelector = (state: RootState) => state.searchFilter.tempModalFilters ?? null;
export const freewritingTempFilterSelector = (state: RootState) =>
  (tempSelectedFiltersSelector(state)?.[SearchFilterOptionsId.FreeWriting] as FreeWordFilter | undefined) ??
  noFreeWord;

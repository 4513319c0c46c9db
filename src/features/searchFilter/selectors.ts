import type { RootState } from '@/store/rootReducer';

import { SearchFilterOptionsId, type FreeWordFilter } from './records';

const noFreeWord: FreeWordFilter = { text: '' };

export const tempSelectedFiltersSelector = (state: RootState) => state.searchFilter.tempSelectedFilters;
export const tempModalFiltersSelector = (state: RootState) => state.searchFilter.tempModalFilters ?? null;
export const freewritingTempFilterSelector = (state: RootState) =>
  (tempSelectedFiltersSelector(state)?.[SearchFilterOptionsId.FreeWriting] as FreeWordFilter | undefined) ??
  noFreeWord;

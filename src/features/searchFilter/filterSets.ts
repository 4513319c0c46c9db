/** How a filter set changes. A set that isn't there counts as empty, and none is changed in place. */
import type { ListFilter, SearchFilterOptionsId, SearchFilterSet } from './records';

type Sets = SearchFilterSet | undefined;

export function without(set: SearchFilterSet, filterId: SearchFilterOptionsId): SearchFilterSet {
  const { [filterId]: _, ...others } = set;
  return others;
}

/** A tap on an option chooses it or takes it back; a filter for which nothing is chosen isn't in the set. */
export function tempSelectedFiltersHandler(
  set: Sets,
  filterId: SearchFilterOptionsId,
  optionId: number | string,
  name: string,
  isSingleOption = false,
): SearchFilterSet {
  const chosen = (set?.[filterId] ?? {}) as ListFilter;
  if (optionId in chosen) {
    const { [optionId]: _, ...others } = chosen;
    const rest = without(set ?? {}, filterId);
    return Object.keys(others).length > 0 ? { ...rest, [filterId]: others } : rest;
  }
  return {
    ...set,
    [filterId]: { ...(isSingleOption ? {} : chosen), [optionId]: { isSelected: true, name } },
  };
}

export const tempSelectedFiltersToggleHandler = (
  set: Sets,
  filterId: SearchFilterOptionsId,
): SearchFilterSet =>
  set?.[filterId] ? without(set, filterId) : { ...set, [filterId]: { isSelected: true } };

export const resetSpecificTempModalFilterConverter = (set: Sets, filterId: SearchFilterOptionsId): Sets =>
  set && without(set, filterId);

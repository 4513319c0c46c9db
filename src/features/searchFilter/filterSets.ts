/** How a filter set changes. A set that isn't there counts as empty, and none is changed in place. */
import type { FilterEntry, ListFilter, SearchFilterSet } from './filters';

/** Whatever a list can be narrowed by: each filter that is on, with its choice. */
type FilterSet<Id extends string> = Readonly<Partial<Record<Id, FilterEntry>>>;
type Sets<Id extends string> = FilterSet<Id> | null | undefined;

export function without<Id extends string>(set: FilterSet<Id>, filterId: Id): FilterSet<Id> {
  const { [filterId]: _, ...others } = set;
  return others as FilterSet<Id>;
}

/** A tap on an option chooses it or takes it back; a filter for which nothing is chosen isn't in the set. */
export function tempSelectedFiltersHandler<Id extends string>(
  set: Sets<Id>,
  filterId: Id,
  optionId: number | string,
  name: string,
  isSingleOption = false,
): FilterSet<Id> {
  const chosen = (set?.[filterId] ?? {}) as ListFilter;
  if (optionId in chosen) {
    const { [optionId]: _, ...others } = chosen;
    const rest = without((set ?? {}) as FilterSet<Id>, filterId);
    return Object.keys(others).length > 0 ? { ...rest, [filterId]: others } : rest;
  }
  return {
    ...set,
    [filterId]: { ...(isSingleOption ? {} : chosen), [optionId]: { isSelected: true, name } },
  } as FilterSet<Id>;
}

export const tempSelectedFiltersToggleHandler = <Id extends string>(
  set: Sets<Id>,
  filterId: Id,
): FilterSet<Id> =>
  set?.[filterId] ? without(set, filterId) : ({ ...set, [filterId]: { isSelected: true } } as FilterSet<Id>);

export const resetSpecificTempModalFilterConverter = <Id extends string, Set extends Sets<Id>>(
  set: Set,
  filterId: Id,
) => set && without<Id>(set, filterId);

/** To tell later whether they are still the same. */
export const filtersAsText = (set: SearchFilterSet | null | undefined): string => JSON.stringify(set ?? {});

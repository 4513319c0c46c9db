/** How filter sets travel in a query; each list of members names its own fields. */
import type { FilterEntry, FreeWordFilter, RangeFilter } from './filters';

type Form = (entry: FilterEntry) => string | number | undefined;

export const flag: Form = () => 1;
export const range: Form = (entry) => {
  const { from, to } = entry as Partial<RangeFilter>;
  return from === undefined ? undefined : `${from}..${to}`;
};
/** An object keeps its options in rising order of their ids. */
export const ids: Form = (entry) => Object.keys(entry).join(',');
export const text: Form = (entry) => (entry as Partial<FreeWordFilter>).text;

export type QueryField<Id extends string> = readonly [name: string, id: Id, form: Form];

export function filterQuery<Id extends string>(
  fields: readonly QueryField<Id>[],
  filters: Readonly<Partial<Record<Id, FilterEntry>>> | null | undefined,
): Record<string, string | number> {
  const query: Record<string, string | number> = {};
  for (const [name, id, form] of fields) {
    const entry = filters?.[id];
    const value = entry && form(entry);
    if (value !== undefined) query[name] = value;
  }
  return query;
}

import type { DateAreaGroup, MasterItem } from './types.ts';

/** Numbers a list of names from 1, in their order. */
export function items(names: readonly string[]): MasterItem[] {
  return names.map((name, index) => ({ id: index + 1, name }));
}

/** Options whose id is the number itself, since the client sends ranges of them as "20..30". */
export function numbers(from: number, to: number, unit = ''): MasterItem[] {
  return Array.from({ length: to - from + 1 }, (_, index) => ({
    id: from + index,
    name: `${from + index}${unit}`,
  }));
}

/** Group ids are the prefecture's id times 100, so that no area shares an id with a group. */
export function dateAreaGroups(
  rows: readonly [prefecture: number, name: string, areas: string][],
): DateAreaGroup[] {
  return rows.map(([prefecture, name, areas], group) => ({
    id: prefecture * 100,
    name,
    sort_order: group + 1,
    prefecture_id: prefecture,
    children: areas.split(' / ').map((area, index) => ({
      id: prefecture * 100 + index + 1,
      name: area,
      sort_order: index + 1,
    })),
  }));
}

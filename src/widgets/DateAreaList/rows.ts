import type { DateAreaListItem } from '@/features/dateArea/records';

export interface AreaRow {
  id: number;
  name: string;
  /** 1 for a group, 2 for an area in it. */
  level: 1 | 2;
  /** A group without areas is chosen itself. */
  isGroup: boolean;
  isOpen: boolean;
}

/** The tree as it stands open now, from top to bottom. */
export const rowsOf = (groups: readonly DateAreaListItem[], open: ReadonlySet<number>): AreaRow[] =>
  groups.flatMap(({ id, name, children }) => {
    const isGroup = children.length > 0;
    const isOpen = isGroup && open.has(id);
    const areas = isOpen ? children : [];
    return [
      { id, name, level: 1, isGroup, isOpen } as const,
      ...areas.map((area) => ({ ...area, level: 2, isGroup: false, isOpen: false }) as const),
    ];
  });

/** All that can be chosen. */
export const areasOf = (groups: readonly DateAreaListItem[]) =>
  groups.flatMap((group) => (group.children.length > 0 ? group.children : [group]));

/** The areas that a profile names, in the list's order. */
export function idsOfNames(groups: readonly DateAreaListItem[], names: string): number[] {
  const wanted = new Set(names.split(','));
  // Each name stands for one area: its first.
  return areasOf(groups)
    .filter(({ name }) => wanted.delete(name))
    .map(({ id }) => id);
}

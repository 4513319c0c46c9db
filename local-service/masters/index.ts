/*
 * Chooses the option lists, date areas and date terms of a country, and turns stored ids into the
 * names to display. The name lookups go through the same choosers as the lists, so both follow one
 * choice of country.
 */
import { indonesia, indonesiaDateAreas, indonesiaDateTerms } from './indonesia.ts';
import { japan, japanDateAreas, japanDateTerms } from './japan.ts';
import type { Country, DateAreaGroup, DateTerms, MasterKey, Masters } from './types.ts';

export { masterKeys } from './types.ts';
export type { Country, DateTerms, MasterItem, MasterKey } from './types.ts';

export function mastersOf(country: Country): Masters {
  // The shared list itself is returned, not a copy, so a caller that changed it would change it
  // for everybody.
  return country === 'JP' ? japan : indonesia;
}

export function dateAreasOf(country: Country): DateAreaGroup[] {
  return country === 'JP' ? japanDateAreas : indonesiaDateAreas;
}

export function dateTermsOf(country: Country): DateTerms {
  return country === 'JP' ? japanDateTerms : indonesiaDateTerms;
}

/** The display name of an option; null for a choice that was never made. */
export function masterName(country: Country, key: MasterKey, id: number | null): string | null {
  // No item has the id null, so a missing choice and an unknown id both end as null.
  return mastersOf(country)[key].find((item) => item.id === id)?.name ?? null;
}

/**
 * Takes the id of a group or of an area. With ids from dateAreaGroups, prefecture 13 has the group
 * 1300 and areas from 1301, so one number can't mean both.
 */
export function dateAreaName(country: Country, id: number): string | null {
  for (const group of dateAreasOf(country)) {
    if (group.id === id) return group.name;
    const area = group.children.find((child) => child.id === id);
    if (area) return area.name;
  }
  return null;
}

/** How many days back each `last_login` option reaches; 0 means online right now. */
export const lastLoginDays: Record<number, number> = { 1: 0, 2: 1, 3: 3, 4: 7, 5: 14, 6: 30 };

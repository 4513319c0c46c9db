import { filterItems, type FilterItem } from '@/features/matchedUserFilterSetting/catalogue';
import {
  SearchFilterOptionsId as Id,
  type MatchFilterSet,
} from '@/features/matchedUserFilterSetting/records';
import type { RangeFilter } from '@/features/searchFilter/filters';
import { namesOf } from '@/features/searchFilter/filterTexts';
import { t } from '@/localization/translate';

export interface Chip {
  item: FilterItem;
  title: string;
  on: boolean;
}

/** These show whether or not they are on, in this order; the others follow once they are. */
const always: readonly Id[] = [Id.Age, Id.CanDateToday, Id.Online, Id.LivesIn];

const rangeTexts: Partial<Record<Id, (ends: string) => string>> = {
  [Id.Age]: (ends) => t('common.Age', { age: ends }).replace(' ', ''),
  [Id.Height]: (ends) => ends + t('profileRegistration.basicProfileRegistration.Cm'),
};

function titleOf({ id, renderType, itemName }: FilterItem, entry: MatchFilterSet[Id]): string {
  if (!entry || renderType === 'Toggle') return itemName;
  const rangeText = rangeTexts[id];
  if (rangeText) {
    const { from, to } = entry as RangeFilter;
    return rangeText(`${from}..${to}`);
  }
  const names = namesOf(entry).join(', ');
  // "None" alone could be anything.
  return id === Id.Children ? `${t('searchFilter.basicProfile.Children')}: ${names}` : names;
}

/** The filters above a list of the Talk tab, with what was chosen. */
export function chipsOf(filters: MatchFilterSet | null): Chip[] {
  const placeOf = ({ id }: FilterItem) => (always.includes(id) ? always.indexOf(id) : always.length);
  return filterItems
    .filter(({ id }) => always.includes(id) || filters?.[id])
    .sort((one, other) => placeOf(one) - placeOf(other))
    .map((item) => ({
      item,
      title: titleOf(item, filters?.[item.id]),
      on: filters?.[item.id] !== undefined,
    }));
}

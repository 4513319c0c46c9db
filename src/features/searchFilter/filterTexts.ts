import dayjs from 'dayjs';

import type { Gender } from '@/api/gender';
import { t } from '@/localization/translate';

import type { Viewers } from './catalogue';
import {
  SearchFilterOptionsId as Id,
  SexType,
  type FilterEntry,
  type FilterOptions,
  type ListFilter,
  type RangeFilter,
} from './records';

/** Whether a filter or its section is shown; before the viewer's sex is known, only what everybody sees. */
export const renderOptionHandler = (viewer: Gender | null | undefined, sexType: Viewers): boolean =>
  sexType === SexType.All || sexType === viewer;

/** The chosen options, in rising order of their ids. */
export const namesOf = (entry: FilterEntry | undefined): string[] =>
  Object.values((entry ?? {}) as ListFilter).map(({ name }) => name);

/** What was chosen for a filter, as one line. */
export function selectedFiltersValue(entry: FilterEntry, isRangePicker = false): string {
  if (isRangePicker) {
    const { from, to } = entry as RangeFilter;
    return `${from} - ${to}`;
  }
  return namesOf(entry).join(', ');
}

export const searchFiltersRangeConverter = (master: FilterOptions | undefined): string[] =>
  Object.values(master ?? {}).map(({ id }) => String(id));

/** Today and the three days after it. */
export function returnDateRangeArray(): string[] {
  const today = dayjs();
  return [0, 1, 2, 3].map((days) => today.add(days, 'day').format('YYYY-MM-DD'));
}

const textsForPaidMembers: Partial<Record<Id, string>> = {
  [Id.FreeWriting]: 'paidMembersFreeWriting',
  [Id.RegisteredWithin3days]: 'paidMembersRegistered3Days',
  [Id.LastLogin]: 'paidMembersLastLogin',
};

/** What a man without the gold plan reads when he tries a filter that needs it. */
export function alertTitleAndBody(id: Id, isFreeMember: boolean, isPaidMember: boolean) {
  const texts = (!isFreeMember && isPaidMember && textsForPaidMembers[id]) || 'freeMembers';
  return {
    header: t(`searchFilter.alerts.${texts}.Header`),
    body: t(`searchFilter.alerts.${texts}.Body`),
  };
}

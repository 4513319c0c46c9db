import { z } from 'zod';

import { wire } from '@/api/profileRecords';
import { parseRecord, record, UnexpectedReply } from '@/api/record';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';
import type { SearchFilterSet } from '@/features/searchFilter/records';

import { searchFiltersForRequestConverter } from './filterQuery';
import {
  isUserListRow,
  UsersDataInitialState,
  type ResultPage,
  type UserFetchSortType,
  type UserListRow,
  type UsersData,
} from './records';

export const filterRequestParamsConverter = (
  token: string | undefined,
  sort: UserFetchSortType,
  page = 1,
  nextTarget = '',
) => ({ auth_token: token, sort, page, next_target: nextTarget });

export const getMembers = (
  country: Country,
  params: ReturnType<typeof filterRequestParamsConverter>,
  filters: SearchFilterSet | undefined,
) =>
  request({
    path: '/v4/users/opp/profiles',
    country,
    query: { ...params, ...searchFiltersForRequestConverter(filters) },
  });

const Row = record('UserListRow', () => z.custom<UserListRow>(isUserListRow));

export function parseResultPage(body: unknown): ResultPage {
  const { profiles, sort, disp_count, loaded_page_index, next_target } = wire(body);
  if (!Array.isArray(profiles)) throw new UnexpectedReply('ResultPage');
  return {
    rows: profiles.flatMap((row: unknown) => parseRecord(Row, row) ?? []),
    sent: profiles.length,
    sort: sort as number,
    displayCount: disp_count as number,
    loadedPageIndex: loaded_page_index as number,
    nextTarget: next_target as string,
  };
}

/** The list that a reply begins. */
export function searchResultResponseConverter(body: unknown): UsersData {
  const { rows, sent, ...page } = parseResultPage(body);
  return {
    ...UsersDataInitialState,
    ...page,
    profiles: [rows],
    hasFetched: true,
    isFinishedPaging: sent < page.displayCount,
  };
}

/** Whether a listed member has the VIP plan and wants it to be seen. */
export const isDisplayVipIcon = (profile: UserListRow['profile']): boolean =>
  Boolean(profile.centurion_charging_member && profile.centurion_badge_display);

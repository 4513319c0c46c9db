import { wire } from '@/api/profileRecords';
import { UnexpectedReply } from '@/api/record';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';
import type { SearchFilterSet } from '@/features/searchFilter/records';

import { searchFiltersForRequestConverter } from './filterQuery';
import { UsersDataInitialState, type UserFetchSortType, type UserListRow, type UsersData } from './records';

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

/** The list that a reply begins. */
export const searchResultResponseConverter = (body: unknown): UsersData =>
  searchResultResponseLoadMoreConverter([], body);

/** The list that a reply goes on with. */
export function searchResultResponseLoadMoreConverter(pages: UserListRow[][], body: unknown): UsersData {
  const { profiles, sort, disp_count, loaded_page_index, next_target } = wire(body);
  if (!Array.isArray(profiles)) throw new UnexpectedReply('UsersData');
  return {
    ...UsersDataInitialState,
    sort: sort as number,
    profiles: [...pages, profiles as UserListRow[]],
    loadedPageIndex: loaded_page_index as number,
    displayCount: disp_count as number,
    nextTarget: next_target as string,
    hasFetched: true,
    isFinishedPaging: profiles.length < Number(disp_count),
  };
}

/** Whether a listed member has the VIP plan and wants it to be seen. */
export const isDisplayVipIcon = (profile: UserListRow['profile']): boolean =>
  Boolean(profile.centurion_charging_member && profile.centurion_badge_display);

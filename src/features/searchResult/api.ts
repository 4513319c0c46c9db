/*
 * Asks the service for one page of members and turns the reply into typed state. `getMembers`
 * builds the request, `parseResultPage` takes rows and paging fields out of a reply, and
 * `searchResultResponseConverter` goes on from there to a whole new list that holds just that
 * page.
 */
import { z } from 'zod';

import { record } from '@/api/record';
import { bodyOf, parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';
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

/**
 * The defaults, page 1 with an empty target, ask for the first page. The filters are spread last,
 * so a filter parameter called `sort`, `page` or `next_target` would replace the value before it.
 */
export const getMembers = (
  sort: UserFetchSortType,
  filters: SearchFilterSet | undefined,
  page = 1,
  nextTarget = '',
) =>
  memberRequest({
    path: '/v4/users/opp/profiles',
    quiet: true,
    query: { sort, page, next_target: nextTarget, ...searchFiltersForRequestConverter(filters) },
  });

const Row = record('UserListRow', () => z.custom<UserListRow>(isUserListRow));

export function parseResultPage(reply: Reply): ResultPage {
  const { sort, disp_count, loaded_page_index, next_target } = bodyOf(reply);
  return {
    ...parseRows(reply, 'profiles', Row, (row) => row),
    sort: sort as number,
    displayCount: disp_count as number,
    loadedPageIndex: loaded_page_index as number,
    nextTarget: next_target as string,
  };
}

/** The list that a reply begins. */
export function searchResultResponseConverter(body: unknown): UsersData {
  // `sent` is kept out of the state and only decides whether paging is over: 2 rows sent with a
  // `disp_count` of 3 finish the list, 3 leave it open.
  const { rows, sent, ...page } = parseResultPage({ data: body });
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

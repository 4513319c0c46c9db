import type { UnparsedGeneralProfileRecord } from '@/api/profileRecords';
import type { Paged } from '@/workflow/pages';

/** A member in a list of results, as the service sends it. */
export interface UserListRow {
  profile: UnparsedGeneralProfileRecord & {
    centurion_charging_member?: boolean;
    centurion_badge_display?: boolean;
    gold_charging_member?: boolean;
    just_started?: boolean;
    income?: string | null;
    income_certification_status?: string | null;
  };
  [field: string]: unknown;
}

/**
 * The fields of a listed member that are drawn. Some may be missing; one of another type would end the client.
 * Taken apart once: a restart checks a thousand members before its first screen.
 */
const drawnFields = Object.entries({
  user_id: 'number',
  name: 'string',
  age: 'number',
  prof_address: 'string',
  profile_image: 'string',
  tweet: 'string',
  income: 'string',
  income_certification_status: 'string',
});

/** Whether a row can be drawn: the service may send others, and so may an older version have kept them. */
export function isUserListRow(row: unknown): row is UserListRow {
  const { profile } = (row ?? {}) as { profile?: Record<string, unknown> | null };
  if (typeof profile?.user_id !== 'number') return false;
  const { blacklist_ages: ages } = profile;
  return (
    (ages === undefined || ages === null || Array.isArray(ages)) &&
    drawnFields.every(([name, type]) => {
      const value = profile[name];
      return value === undefined || value === null || typeof value === type;
    })
  );
}

/** One page of a search, as the service sends it. */
export interface ResultPage extends Pick<
  UsersData,
  'sort' | 'loadedPageIndex' | 'displayCount' | 'nextTarget' | 'filteredBy'
> {
  rows: UserListRow[];
  /** How many rows came, with those that can't be drawn. */
  sent: number;
}

/** A list of members that arrives page by page. */
export interface UsersData extends Paged {
  errorMessage?: string;
  isLoading: boolean;
  isLoadingMore: boolean;
  sort: number;
  profiles: UserListRow[][];
  loadedPageIndex: number;
  displayCount: number;
  /** What the service wants back with the request for the next page. */
  nextTarget: string;
  hasFetched: boolean;
  refreshing: boolean;
  isFinishedPaging: boolean;
  /** After a restart, until its further pages have been read. */
  isCut?: boolean;
  /** When the first page arrived, in milliseconds. */
  loadingAt?: number;
  /** What it was searched with, as text: a run that ends early may keep the filters and not their list. */
  filteredBy?: string;
}

export const UsersDataInitialState: UsersData = {
  errorMessage: undefined,
  isLoading: false,
  isLoadingMore: false,
  sort: 0,
  profiles: [],
  loadedPageIndex: 0,
  displayCount: 0,
  nextTarget: '',
  hasFetched: false,
  refreshing: false,
  isFinishedPaging: false,
};

export const UserFetchSortType = {
  Recommended: 0,
  NewestLogin: 1,
  NewestRegistration: 2,
  GoldAndVip: 3,
} as const;
export type UserFetchSortType = (typeof UserFetchSortType)[keyof typeof UserFetchSortType];

/** The lists that members search in: three of women, which men see, and three of men, which women see. */
export const resultLists = {
  recommendedWomen: { prefix: 'RecommendedWomen', sort: UserFetchSortType.Recommended },
  newestLoginWomen: { prefix: 'NewestLoginWomen', sort: UserFetchSortType.NewestLogin },
  newestRegisteredWomen: { prefix: 'NewestRegisteredWomen', sort: UserFetchSortType.NewestRegistration },
  recommendedMen: { prefix: 'RecommendedMen', sort: UserFetchSortType.Recommended },
  newestLoginMen: { prefix: 'NewestLoginMen', sort: UserFetchSortType.NewestLogin },
  goldAndVipMen: { prefix: 'GoldAndVipMen', sort: UserFetchSortType.GoldAndVip },
} as const;
/** Names a list in the state and wherever a member is opened from it. */
export type ResultListKey = keyof typeof resultLists;
export const resultListKeys = Object.keys(resultLists) as ResultListKey[];

/** Begins the names of a list's actions. */
export type ResultListPrefix = (typeof resultLists)[ResultListKey]['prefix'];

import type { UnparsedGeneralProfileRecord } from '@/api/profileRecords';

/** A member in a list of results, as the service sends it. */
export interface UserListRow {
  profile: UnparsedGeneralProfileRecord & {
    centurion_charging_member?: boolean;
    centurion_badge_display?: boolean;
    gold_charging_member?: boolean;
    just_started?: boolean;
  };
  [field: string]: unknown;
}

/** A list of members that arrives page by page. */
export interface UsersData {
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
  /** When the first page arrived, in milliseconds. */
  loadingAt?: number;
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

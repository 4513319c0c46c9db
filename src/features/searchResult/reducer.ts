/*
 * Holds the lists of found members, the place in each and a few display settings. An action that
 * belongs to a list is found in a map made once from the list prefixes and the step names; what
 * isn't in the map goes on to the switch. The steps leave the paging to `pagedList` and look after
 * `isLoading`, the error text and the first page's time themselves. `restoredSearchResult` stands
 * apart from the actions and makes kept state usable again after a restart.
 */
import type { UnknownAction } from 'redux';

import { ActionType as Block, type BlockAction } from '@/features/block/actions';
import { withoutBlocked } from '@/features/block/withoutBlocked';
import { ActionType as Lives, type LiveListAction } from '@/features/liveList/actions';
import { pagedList } from '@/workflow/pages';

import { ActionType, type SearchResultAction } from './actions';
import {
  isUserListRow,
  resultListKeys,
  resultLists,
  UsersDataInitialState,
  type ResultListKey,
  type ResultPage,
  type UsersData,
} from './records';

export type SearchResultState = Record<ResultListKey, UsersData> & {
  /** Columns of the grids that women see. */
  searchResultNumColumns?: number;
  /** The list in front. */
  front?: ResultListKey;
  /** The member at the top of each list's window. */
  places: Partial<Record<ResultListKey, number>>;
  /** Whether anybody was live when it was last heard: above the lists, the next start keeps their room. */
  hadLives?: boolean;
};

const emptyLists = Object.fromEntries(resultListKeys.map((key) => [key, UsersDataInitialState])) as Record<
  ResultListKey,
  UsersData
>;

const initialState: SearchResultState = { ...emptyLists, searchResultNumColumns: 2, places: {} };

const list = pagedList(UsersDataInitialState, 'profiles', {
  id: ({ profile }) => profile.user_id,
  names: { requesting: 'isLoadingMore' },
});

type Payload = { data: ResultPage; error: string };
type Step = (users: UsersData, payload: Payload) => UsersData;

/**
 * Serves first and further pages alike. Only a first page passes `loadingAt`, so a further page
 * sets it back to undefined. `page` carries the sort, index, target and filter text that came with
 * the rows.
 */
const arrived = (users: UsersData, { rows, sent, ...page }: ResultPage, loadingAt?: number): UsersData => {
  const next = list.arrived(users, { rows, sent, pageSize: page.displayCount });
  // The same object back means that the paging took no notice of the answer, so the flags and page
  // fields must stay as they are too.
  return next === users
    ? users
    : { ...next, ...page, loadingAt, isLoading: false, errorMessage: undefined, isCut: undefined };
};
const failed: Step = (users, { error }) => {
  const next = list.failed(users);
  return next === users ? users : { ...next, isLoading: false, errorMessage: error };
};

/** What each step does to its list. */
const steps: Record<string, Step> = {
  // A first fetch is shown by `isLoading` alone, so `refreshing` is put down after `askedAnew`;
  // the `Refresh` step leaves it as `askedAnew` set it.
  FetchRequested: (users) => ({ ...list.askedAnew(users), refreshing: false, isLoading: true }),
  FetchSucceeded: (users, { data }) => arrived(users, data, Date.now()),
  FetchFailed: failed,
  // This request may have replaced a first fetch in the saga. That fetch will then bring no answer
  // to end its `isLoading`, so it ends here.
  LoadMoreRequested: (users) => ({ ...list.asked(users), isLoading: false }),
  LoadMoreSucceeded: (users, { data }) => arrived(users, data),
  LoadMoreFailed: failed,
  Refresh: (users) => ({ ...list.askedAnew(users), isLoading: false }),
};

/**
 * Six lists with seven steps each give 42 action types, each leading to its list and step without
 * a search.
 */
const stepsByAction = new Map(
  resultListKeys.flatMap((key) => {
    const { prefix } = resultLists[key];
    return Object.entries(steps).map(([name, step]) => {
      // Refreshing has its verb in front, as in `RefreshRecommendedWomen`; the others follow the
      // prefix, as in `RecommendedWomenFetchRequested`.
      const type = name === 'Refresh' ? `Refresh${prefix}` : `${prefix}${name}`;
      return [type, { key, step, startsAnew: name === 'FetchSucceeded' }] as const;
    });
  }),
);

export function searchResultReducer(state = initialState, unknown: UnknownAction): SearchResultState {
  const listStep = stepsByAction.get(unknown.type);
  if (listStep) {
    const { key, step, startsAnew } = listStep;
    // A new first page makes the old place meaningless, so it is dropped for this list only.
    // Without a place to drop, `places` stays the same object.
    return {
      ...state,
      [key]: step(state[key], unknown as unknown as Payload),
      places: startsAnew && key in state.places ? { ...state.places, [key]: undefined } : state.places,
    };
  }
  const action = unknown as SearchResultAction | BlockAction | LiveListAction;
  switch (action.type) {
    case ActionType.ClearTempSeachResult:
      // The columns, the front list and `hadLives` outlast the clearing, as they don't depend on
      // the search.
      return { ...state, ...emptyLists, places: {} };
    case ActionType.SetSearchResultNumColumns:
      return { ...state, searchResultNumColumns: action.numColumns };
    case ActionType.SetResultListPlace:
      return { ...state, places: { ...state.places, [action.list]: action.userId } };
    case ActionType.SetFrontResultList:
      return { ...state, front: action.list };
    case Lives.FetchLiveCastsSucceeded: {
      const hadLives = action.liveCasts.length > 0;
      return hadLives === state.hadLives ? state : { ...state, hadLives };
    }
    case Block.OperateBlockSuccess: {
      const without = resultListKeys.map((key) => [key, withoutBlocked(list, state[key], action)]);
      return { ...state, ...(Object.fromEntries(without) as Record<ResultListKey, UsersData>) };
    }
    default:
      return state;
  }
}

/** What was kept may be of an older version; requests that a run left behind get no answer any more. */
function restoredList(kept: Partial<UsersData> | undefined): UsersData {
  const { profiles, ...rest } = kept ?? {};
  // Pages must be arrays within an array. A flat list of members fails this test, and the list
  // starts empty instead.
  if (!Array.isArray(profiles) || !profiles.every(Array.isArray)) return UsersDataInitialState;
  const readable = profiles.map((page: unknown[]) => page.filter(isUserListRow));
  return { ...list.stopped({ ...UsersDataInitialState, ...rest, profiles: readable }), isLoading: false };
}

export const restoredSearchResult = (state: SearchResultState): SearchResultState => ({
  ...state,
  ...(Object.fromEntries(resultListKeys.map((key) => [key, restoredList(state[key])])) as Record<
    ResultListKey,
    UsersData
  >),
});

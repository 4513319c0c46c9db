import type { UnknownAction } from 'redux';

import { ActionType, type SearchResultAction } from './actions';
import {
  resultListKeys,
  resultLists,
  UsersDataInitialState,
  type ResultListKey,
  type UsersData,
} from './records';

export type SearchResultState = Record<ResultListKey, UsersData> & {
  /** Columns of the grids that women see. */
  searchResultNumColumns?: number;
  /** The list in front. */
  front?: ResultListKey;
  /** The member at the top of each list's window. */
  places: Partial<Record<ResultListKey, number>>;
};

const emptyLists = Object.fromEntries(resultListKeys.map((key) => [key, UsersDataInitialState])) as Record<
  ResultListKey,
  UsersData
>;

const initialState: SearchResultState = { ...emptyLists, searchResultNumColumns: 2, places: {} };

const idle = { isLoading: false, isLoadingMore: false, refreshing: false };

type Payload = { data: UsersData; error: string };
type Step = (list: UsersData, payload: Payload) => UsersData;

/**
 * What each step does to its list. A request replaces the one under way, whose answer never comes: so it
 * also takes down that one's flag.
 */
const steps: Record<string, Step> = {
  FetchRequested: (list) => ({ ...list, ...idle, isLoading: true }),
  FetchSucceeded: (_, { data }) => ({ ...data, loadingAt: Date.now() }),
  FetchFailed: (list, { error }) => ({ ...list, isLoading: false, refreshing: false, errorMessage: error }),
  LoadMoreRequested: (list) => ({ ...list, ...idle, isLoadingMore: true }),
  LoadMoreSucceeded: (_, { data }) => data,
  LoadMoreFailed: (list, { error }) => ({ ...list, isLoadingMore: false, errorMessage: error }),
  Refresh: (list) => ({ ...list, ...idle, refreshing: true }),
};

const stepsByAction = new Map(
  resultListKeys.flatMap((key) => {
    const { prefix } = resultLists[key];
    return Object.entries(steps).map(([name, step]) => {
      const type = name === 'Refresh' ? `Refresh${prefix}` : `${prefix}${name}`;
      return [type, { key, step, startsAnew: name === 'FetchSucceeded' }] as const;
    });
  }),
);

export function searchResultReducer(state = initialState, unknown: UnknownAction): SearchResultState {
  const listStep = stepsByAction.get(unknown.type);
  if (listStep) {
    const { key, step, startsAnew } = listStep;
    const list = step(state[key], unknown as unknown as Payload);
    return {
      ...state,
      [key]: list,
      places: startsAnew && key in state.places ? { ...state.places, [key]: undefined } : state.places,
    };
  }
  const action = unknown as SearchResultAction;
  switch (action.type) {
    case ActionType.ClearTempSeachResult:
      return { ...state, ...emptyLists, places: {} };
    case ActionType.SetSearchResultNumColumns:
      return { ...state, searchResultNumColumns: action.numColumns };
    case ActionType.SetResultListPlace:
      return { ...state, places: { ...state.places, [action.list]: action.userId } };
    case ActionType.SetFrontResultList:
      return { ...state, front: action.list };
    default:
      return state;
  }
}

/** Requests that a run left behind get no answer any more. */
export const restoredSearchResult = (state: SearchResultState): SearchResultState => ({
  ...state,
  ...(Object.fromEntries(resultListKeys.map((key) => [key, { ...state[key], ...idle }])) as Record<
    ResultListKey,
    UsersData
  >),
});

/*
 * Builds the actions of the search result lists from one template, so that the lists differ only
 * in the prefix of their action names. The creators are offered twice: by list key for shared
 * code, and under separate names for code that serves one list. The names are put together once in
 * the creators and once more for ActionType, and the two must stay in step. A few further actions
 * concern all lists or the way they are shown.
 */
import {
  resultListKeys,
  resultLists,
  type ResultListKey,
  type ResultListPrefix,
  type ResultPage,
} from './records';

/** What happens to one list. All lists have the same actions, each under names of its own. */
const listActions = <P extends ResultListPrefix>(prefix: P) => ({
  // The const assertion keeps the exact name as the type: with the prefix RecommendedWomen it is
  // 'RecommendedWomenFetchRequested', not just string.
  fetchRequested: () => ({ type: `${prefix}FetchRequested` as const }),
  fetchSucceeded: (data: ResultPage) => ({ type: `${prefix}FetchSucceeded` as const, data }),
  fetchFailed: (error: string) => ({ type: `${prefix}FetchFailed` as const, error }),
  // Carries no page or position, so whoever handles it must find out where the list goes on.
  loadMoreRequested: () => ({ type: `${prefix}LoadMoreRequested` as const }),
  loadMoreSucceeded: (data: ResultPage) => ({ type: `${prefix}LoadMoreSucceeded` as const, data }),
  loadMoreFailed: (error: string) => ({ type: `${prefix}LoadMoreFailed` as const, error }),
  // Here the prefix comes last, as in RefreshRecommendedWomen, unlike in the other names.
  refresh: () => ({ type: `Refresh${prefix}` as const }),
});

/** The actions of each list, for code that serves them all alike. */
export const resultListActions = {
  recommendedWomen: listActions('RecommendedWomen'),
  newestLoginWomen: listActions('NewestLoginWomen'),
  newestRegisteredWomen: listActions('NewestRegisteredWomen'),
  recommendedMen: listActions('RecommendedMen'),
  newestLoginMen: listActions('NewestLoginMen'),
  goldAndVipMen: listActions('GoldAndVipMen'),
};

/**
 * Only the actions that start something get names of their own; the outcomes are reached through
 * resultListActions.
 */
export const {
  fetchRequested: recommendedWomenFetchRequested,
  loadMoreRequested: recommendedWomenLoadMoreRequested,
  refresh: refreshRecommendedWomen,
} = resultListActions.recommendedWomen;
export const {
  fetchRequested: newestLoginWomenFetchRequested,
  loadMoreRequested: newestLoginWomenLoadMoreRequested,
  refresh: refreshNewestLoginWomen,
} = resultListActions.newestLoginWomen;
export const {
  fetchRequested: newestRegisteredWomenFetchRequested,
  loadMoreRequested: newestRegisteredWomenLoadMoreRequested,
  refresh: refreshNewestRegisteredWomen,
} = resultListActions.newestRegisteredWomen;
export const {
  fetchRequested: recommendedMenFetchRequested,
  loadMoreRequested: recommendedMenLoadMoreRequested,
  refresh: refreshRecommendedMen,
} = resultListActions.recommendedMen;
export const {
  fetchRequested: newestLoginMenFetchRequested,
  loadMoreRequested: newestLoginMenLoadMoreRequested,
  refresh: refreshNewestLoginMen,
} = resultListActions.newestLoginMen;
export const {
  fetchRequested: goldAndVipMenFetchRequested,
  loadMoreRequested: goldAndVipMenLoadMoreRequested,
  refresh: refreshGoldAndVipMen,
} = resultListActions.goldAndVipMen;

/**
 * TypeScript multiplies the unions out: each prefix gives two steps times three outcomes, and a
 * refresh, so seven names.
 */
type ListActionName =
  | `${ResultListPrefix}${'Fetch' | 'LoadMore'}${'Requested' | 'Succeeded' | 'Failed'}`
  | `Refresh${ResultListPrefix}`;

/**
 * Builds at run time the same names that ListActionName describes. The compiler can't compare the
 * two, so a new kind of action must be added here, in the type and in listActions.
 */
const listActionNames = resultListKeys.flatMap((key) => {
  const { prefix } = resultLists[key];
  const steps = ['Fetch', 'LoadMore'].flatMap((step) => [
    `${prefix}${step}Requested`,
    `${prefix}${step}Succeeded`,
    `${prefix}${step}Failed`,
  ]);
  return [...steps, `Refresh${prefix}`];
});

export const ActionType = {
  ...(Object.fromEntries(listActionNames.map((name) => [name, name])) as {
    /**
     * Maps each name to itself as a literal type, which fromEntries alone would lose; a switch on
     * the type can then narrow the action.
     */
    readonly [Name in ListActionName]: Name;
  }),
  ClearTempSeachResult: 'ClearTempSeachResult',
  SetSearchResultNumColumns: 'SetSearchResultNumColumns',
  SetResultListPlace: 'SetResultListPlace',
  SetFrontResultList: 'SetFrontResultList',
} as const;

/** Empties every list, so that each is fetched anew. */
export const clearTempSeachResult = () => ({ type: ActionType.ClearTempSeachResult });
export const setSearchResultNumColumns = (numColumns: number) => ({
  type: ActionType.SetSearchResultNumColumns,
  numColumns,
});
/** The member at the top of the window, where the list goes on after a restart. */
export const setResultListPlace = (list: ResultListKey, userId: number | undefined) => ({
  type: ActionType.SetResultListPlace,
  list,
  userId,
});

/** The list that the member looks at, where the home opens after a restart. */
export const setFrontResultList = (list: ResultListKey) => ({ type: ActionType.SetFrontResultList, list });

/**
 * The union of the creator sets of all lists; indexing it by its keys below gives every creator.
 */
type ListActions = (typeof resultListActions)[ResultListKey];
/**
 * ReturnType spreads over the union of creators, so a creator added to listActions joins this type
 * by itself, while a separate one must be listed here.
 */
export type SearchResultAction =
  | ReturnType<ListActions[keyof ListActions]>
  | ReturnType<
      | typeof clearTempSeachResult
      | typeof setSearchResultNumColumns
      | typeof setResultListPlace
      | typeof setFrontResultList
    >;

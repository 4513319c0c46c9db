import {
  resultListKeys,
  resultLists,
  type ResultListKey,
  type ResultListPrefix,
  type ResultPage,
} from './records';

/** What happens to one list. All lists have the same actions, each under names of its own. */
const listActions = <P extends ResultListPrefix>(prefix: P) => ({
  fetchRequested: () => ({ type: `${prefix}FetchRequested` as const }),
  fetchSucceeded: (data: ResultPage) => ({ type: `${prefix}FetchSucceeded` as const, data }),
  fetchFailed: (error: string) => ({ type: `${prefix}FetchFailed` as const, error }),
  loadMoreRequested: () => ({ type: `${prefix}LoadMoreRequested` as const }),
  loadMoreSucceeded: (data: ResultPage) => ({ type: `${prefix}LoadMoreSucceeded` as const, data }),
  loadMoreFailed: (error: string) => ({ type: `${prefix}LoadMoreFailed` as const, error }),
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

export const {
  fetchRequested: recommendedWomenFetchRequested,
  fetchSucceeded: recommendedWomenFetchSucceeded,
  fetchFailed: recommendedWomenFetchFailed,
  loadMoreRequested: recommendedWomenLoadMoreRequested,
  loadMoreSucceeded: recommendedWomenLoadMoreSucceeded,
  loadMoreFailed: recommendedWomenLoadMoreFailed,
  refresh: refreshRecommendedWomen,
} = resultListActions.recommendedWomen;
export const {
  fetchRequested: newestLoginWomenFetchRequested,
  fetchSucceeded: newestLoginWomenFetchSucceeded,
  fetchFailed: newestLoginWomenFetchFailed,
  loadMoreRequested: newestLoginWomenLoadMoreRequested,
  loadMoreSucceeded: newestLoginWomenLoadMoreSucceeded,
  loadMoreFailed: newestLoginWomenLoadMoreFailed,
  refresh: refreshNewestLoginWomen,
} = resultListActions.newestLoginWomen;
export const {
  fetchRequested: newestRegisteredWomenFetchRequested,
  fetchSucceeded: newestRegisteredWomenFetchSucceeded,
  fetchFailed: newestRegisteredWomenFetchFailed,
  loadMoreRequested: newestRegisteredWomenLoadMoreRequested,
  loadMoreSucceeded: newestRegisteredWomenLoadMoreSucceeded,
  loadMoreFailed: newestRegisteredWomenLoadMoreFailed,
  refresh: refreshNewestRegisteredWomen,
} = resultListActions.newestRegisteredWomen;
export const {
  fetchRequested: recommendedMenFetchRequested,
  fetchSucceeded: recommendedMenFetchSucceeded,
  fetchFailed: recommendedMenFetchFailed,
  loadMoreRequested: recommendedMenLoadMoreRequested,
  loadMoreSucceeded: recommendedMenLoadMoreSucceeded,
  loadMoreFailed: recommendedMenLoadMoreFailed,
  refresh: refreshRecommendedMen,
} = resultListActions.recommendedMen;
export const {
  fetchRequested: newestLoginMenFetchRequested,
  fetchSucceeded: newestLoginMenFetchSucceeded,
  fetchFailed: newestLoginMenFetchFailed,
  loadMoreRequested: newestLoginMenLoadMoreRequested,
  loadMoreSucceeded: newestLoginMenLoadMoreSucceeded,
  loadMoreFailed: newestLoginMenLoadMoreFailed,
  refresh: refreshNewestLoginMen,
} = resultListActions.newestLoginMen;
export const {
  fetchRequested: goldAndVipMenFetchRequested,
  fetchSucceeded: goldAndVipMenFetchSucceeded,
  fetchFailed: goldAndVipMenFetchFailed,
  loadMoreRequested: goldAndVipMenLoadMoreRequested,
  loadMoreSucceeded: goldAndVipMenLoadMoreSucceeded,
  loadMoreFailed: goldAndVipMenLoadMoreFailed,
  refresh: refreshGoldAndVipMen,
} = resultListActions.goldAndVipMen;

type ListActionName =
  | `${ResultListPrefix}${'Fetch' | 'LoadMore'}${'Requested' | 'Succeeded' | 'Failed'}`
  | `Refresh${ResultListPrefix}`;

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

type ListActions = (typeof resultListActions)[ResultListKey];
export type SearchResultAction =
  | ReturnType<ListActions[keyof ListActions]>
  | ReturnType<
      | typeof clearTempSeachResult
      | typeof setSearchResultNumColumns
      | typeof setResultListPlace
      | typeof setFrontResultList
    >;

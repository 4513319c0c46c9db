import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { filtersAsText } from '@/features/searchFilter/filterSets';
import { selectedFiltersSelector } from '@/features/searchFilter/selectors';
import { resultListActions } from '@/features/searchResult/actions';
import type { ResultListKey } from '@/features/searchResult/records';
import { resultListSelector } from '@/features/searchResult/selectors';
import { getState } from '@/store/instance';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { needToSearchResultFetchRequest } from './refetchRule';

/** One list of the home, and what keeps it fresh. */
export function useResultList(key: ResultListKey) {
  const dispatch = useAppDispatch();
  const list = useAppSelector(resultListSelector(key));
  const filters = useAppSelector(selectedFiltersSelector);
  const { isLoading, isLoadingMore, refreshing, errorMessage, hasFetched, nextTarget } = list;
  const actions = resultListActions[key];
  const fetch = () => void dispatch(actions.fetchRequested());

  // A search empties the list, also one for the same as before. And a filter can go without a search, as the
  // free word does with the plan.
  const isEmptied = !hasFetched && !isLoading && errorMessage === undefined;
  const [isOfOthers] = useState(() => (list.filteredBy ?? filtersAsText(filters)) !== filtersAsText(filters));
  const filteredBy = useRef(isOfOthers ? null : filters);
  useEffect(() => {
    if (isEmptied || filteredBy.current !== filters) fetch();
    filteredBy.current = filters;
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- nothing else makes it ask anew
  }, [isEmptied, filters]);
  // Looked at whenever the list is drawn: its age changes without an action.
  const isStale = needToSearchResultFetchRequest(getState(), key);
  useEffect(() => {
    if (isStale && !isEmptied) fetch();
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- likewise
  }, [isStale]);

  return {
    ...list,
    isFocused: useIsFocused(),
    paging: {
      requesting: isLoading || isLoadingMore,
      refreshing,
      failed: errorMessage !== undefined,
      isFinishedPaging: hasFetched && (list.isFinishedPaging || !nextTarget),
    },
    fetch,
    loadMore: () => void dispatch(actions.loadMoreRequested()),
    refresh: () => void dispatch(actions.refresh()),
  };
}

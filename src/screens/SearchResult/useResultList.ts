import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useRef } from 'react';

import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { selectedFiltersSelector } from '@/features/searchFilter/selectors';
import { resultListActions } from '@/features/searchResult/actions';
import type { ResultListKey, UserListRow } from '@/features/searchResult/records';
import { resultListSelector } from '@/features/searchResult/selectors';
import { getState } from '@/store/instance';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { needToSearchResultFetchRequest } from './refetchRule';

/** So many members have to show before the list waits for the member to scroll on. */
const enough = 10;

/** Leaves out who doesn't want to be seen at this age, and whom a page repeats because the list moved on. */
function visibleTo(age: number | undefined, rows: readonly UserListRow[]): UserListRow[] {
  const seen = new Set<number>();
  return rows.filter(({ profile }) => {
    if (seen.has(profile.user_id)) return false;
    seen.add(profile.user_id);
    return age === undefined || !profile.blacklist_ages?.includes(age);
  });
}

/** The members of one list that this member may see, and what keeps the list filled and fresh. */
export function useResultList(key: ResultListKey) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const list = useAppSelector(resultListSelector(key));
  const age = useAppSelector((state) => myProfileSelector(state)?.age);
  const filters = useAppSelector(selectedFiltersSelector);
  const { profiles, nextTarget } = list;

  const all = useMemo(() => profiles.flat(), [profiles]);
  const members = useMemo(() => visibleTo(age, all), [all, age]);

  // Looked at whenever the list is drawn: its age changes without an action.
  const isStale = needToSearchResultFetchRequest(getState(), key);
  // A filter can also go without a search, as the free word does with the plan: the list follows it.
  const filteredBy = useRef(filters);
  useEffect(() => {
    const isFilteredAnew = filteredBy.current !== filters;
    filteredBy.current = filters;
    if (isStale || isFilteredAnew) dispatch(resultListActions[key].fetchRequested());
  }, [isStale, filters, key, dispatch]);

  const loadMore = () => {
    // As things are now, not when this was drawn: a request under way would be replaced by this one.
    const now = resultListSelector(key)(getState());
    if (!now.nextTarget || now.isLoading || now.isLoadingMore || now.refreshing) return;
    dispatch(resultListActions[key].loadMoreRequested());
  };

  // Where members are hidden, a page may hold too few to scroll. Only a page that has arrived asks for
  // the next one, so that a failed one isn't asked for without end.
  useEffect(() => {
    if (members.length < enough && members.length < all.length) loadMore();
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, [members.length, all.length]);

  return {
    ...list,
    isFocused,
    members,
    hasMore: Boolean(nextTarget) && !list.isFinishedPaging,
    loadMore,
    onEndReached: () => {
      if (members.length >= enough) loadMore();
    },
    fetch: () => void dispatch(resultListActions[key].fetchRequested()),
    refresh: () => void dispatch(resultListActions[key].refresh()),
  };
}

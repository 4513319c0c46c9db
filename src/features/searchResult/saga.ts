/*
 * Answers the request actions of the member lists. For each list, one watcher picks the first or
 * the next page by the action's type, fetches it with the filters chosen at that time, and puts
 * the page or an error text back into the store as an action for the reducer.
 */
import { call, put, select } from 'typed-redux-saga';

import { filtersAsText } from '@/features/searchFilter/filterSets';
import { selectedFiltersSelector } from '@/features/searchFilter/selectors';
import { onLatest } from '@/workflow/watch';

import { resultListActions } from './actions';
import { getMembers, parseResultPage } from './api';
import { resultListKeys, resultLists, type ResultListKey } from './records';
import { resultListSelector } from './selectors';

/**
 * Left out, `page` and `nextTarget` fall back to the defaults of `getMembers`, which is the first
 * page. The filter text travels with the page, so the list knows what it was searched with.
 */
function* fetchPage(key: ResultListKey, page?: number, nextTarget?: string) {
  const filters = yield* select(selectedFiltersSelector);
  const reply = yield* call(getMembers, resultLists[key].sort, filters, page, nextTarget);
  return { ...parseResultPage(reply), filteredBy: filtersAsText(filters) };
}

function* fetchFirstPage(key: ResultListKey) {
  yield* put(resultListActions[key].fetchSucceeded(yield* fetchPage(key)));
}

function* fetchNextPage(key: ResultListKey) {
  // Both come from the last page that arrived: after page 1 with the target "after 1", page 2 is
  // asked for with "after 1".
  const { loadedPageIndex, nextTarget } = yield* select(resultListSelector(key));
  yield* put(
    resultListActions[key].loadMoreSucceeded(yield* fetchPage(key, loadedPageIndex + 1, nextTarget)),
  );
}

/** Serves the lists of members. A list's newest request replaces the one before; lists don't touch each other. */
export function* UsersFetchSaga() {
  for (const key of resultListKeys) {
    const { prefix } = resultLists[key];
    const { fetchFailed, loadMoreFailed } = resultListActions[key];
    const more = `${prefix}LoadMoreRequested`;
    // All three types share one watcher, so that a refresh also replaces a running request for a
    // further page, and the other way round.
    yield* onLatest(
      [`${prefix}FetchRequested`, more, `Refresh${prefix}`],
      ({ type }) => (type === more ? fetchNextPage(key) : fetchFirstPage(key)),
      {
        failed: (error, { type }) => {
          const text = `${prefix}Data, ${type === more ? 'a further' : 'the first'} page: ${String(error)}`;
          return type === more ? loadMoreFailed(text) : fetchFailed(text);
        },
      },
    );
  }
}

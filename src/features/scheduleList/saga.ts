/*
 * Loads the list of dates page by page. A request for one tab, or for both, reads the page number
 * from the state, fetches that page, and puts it with its tab, so that the reducer knows where the
 * rows belong.
 */
import type { Action } from 'redux';
import { call, put, race, select, take } from 'typed-redux-saga';

import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchScheduleListFailed,
  fetchScheduleListSucceeded,
  type fetchScheduleListRequested,
  type refreshScheduleList,
  type ScheduleTab,
} from './actions';
import { getScheduleList, parseFetchScheduleListResponse } from './api';
import { scheduleTabSelector } from './selectors';

type Request = ReturnType<typeof fetchScheduleListRequested | typeof refreshScheduleList>;

const tabOf = (action: Request): ScheduleTab | undefined =>
  action.type === ActionType.FetchScheduleListRequest ? action.tab : undefined;

const requests: readonly string[] = [ActionType.FetchScheduleListRequest, ActionType.RefreshScheduleList];
/**
 * A request for a single tab doesn't match, so it can't end the other tab's page.
 */
const isForBoth = (action: Action) =>
  requests.includes(action.type) && tabOf(action as Request) === undefined;

function* fetchPage(tab: ScheduleTab | undefined) {
  // Without a tab, the number of the future tab serves for both, as they begin together.
  const { pageNumber } = yield* select(scheduleTabSelector(tab ?? 'future'));
  const page = parseFetchScheduleListResponse(yield* call(getScheduleList, pageNumber));
  yield* put(fetchScheduleListSucceeded(page, tab));
}

export function* FetchScheduleListRequestSaga(action: Request) {
  const tab = tabOf(action);
  // The tabs don't touch each other, but when both begin anew, nobody waits for a later page any more.
  yield* race([call(fetchPage, tab), ...(tab ? [take(isForBoth)] : [])]);
}

export function* ScheduleListSaga() {
  yield* onLatest<Request>(requests, FetchScheduleListRequestSaga, {
    // Keyed by tab, a request replaces an earlier one of its own kind only; 'future' and 'past'
    // run side by side.
    key: (action) => tabOf(action) ?? '',
    failed: (_, action) => fetchScheduleListFailed(tabOf(action)),
  });
}

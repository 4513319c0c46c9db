/*
 * Loads a page of the board on a request or a refresh. The worker takes the page number and the
 * filters from the state, asks the service, and puts the parsed posts for the reducer; an error
 * ends in `meetUpListRequestFailed`.
 */
import { put, select } from 'typed-redux-saga';

import { ActionType as Block } from '@/features/block/actions';
import { selectedMeetUpFiltersSelector } from '@/features/meetUpSelectedFilters/selectors';
import { selectedMeetUpFiltersConverter } from '@/features/meetUpSelectedFilters/selectedMeetUpFiltersConverter';
import { upToDate } from '@/workflow/upToDate';
import { onLatest } from '@/workflow/watch';

import { ActionType, meetUpListReceived, meetUpListRequestFailed } from './actions';
import { getMeetUpList, parseMeetUpListResponse } from './api';
import { pageNumberSelector } from './selectors';

export function* MeetUpListRequestSaga() {
  // The reducer has dealt with the action by now, so this is the page number as it left it for
  // this request.
  const page = yield* select(pageNumberSelector);
  const filters = selectedMeetUpFiltersConverter(yield* select(selectedMeetUpFiltersSelector));
  // The page on its way may still hold a post of who was just blocked.
  const reply = yield* upToDate(Block.OperateBlockSuccess, () => getMeetUpList(page, filters));
  const { meetUpList, displayCount, sent } = parseMeetUpListResponse(reply);
  yield* put(meetUpListReceived(meetUpList, displayCount, sent));
}

export function* MeetUpListSaga() {
  // One watcher serves both, so a refresh takes over from a page still loading.
  const requests = [ActionType.MeetUpListRequested, ActionType.RefreshMeetUpList];
  yield* onLatest(requests, MeetUpListRequestSaga, { failed: meetUpListRequestFailed });
}

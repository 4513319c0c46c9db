import { call, put, select } from 'typed-redux-saga';

import { selectedMeetUpFiltersSelector } from '@/features/meetUpSelectedFilters/selectors';
import { selectedMeetUpFiltersConverter } from '@/features/meetUpSelectedFilters/selectedMeetUpFiltersConverter';
import { onLatest } from '@/workflow/watch';

import { ActionType, meetUpListReceived, meetUpListRequestFailed } from './actions';
import { getMeetUpList, parseMeetUpListResponse } from './api';
import { pageNumberSelector } from './selectors';

export function* MeetUpListRequestSaga() {
  const page = yield* select(pageNumberSelector);
  const filters = selectedMeetUpFiltersConverter(yield* select(selectedMeetUpFiltersSelector));
  const { meetUpList, displayCount, sent } = parseMeetUpListResponse(
    yield* call(getMeetUpList, page, filters),
  );
  yield* put(meetUpListReceived(meetUpList, displayCount, sent));
}

export function* MeetUpListSaga() {
  const requests = [ActionType.MeetUpListRequested, ActionType.RefreshMeetUpList];
  yield* onLatest(requests, MeetUpListRequestSaga, { failed: meetUpListRequestFailed });
}

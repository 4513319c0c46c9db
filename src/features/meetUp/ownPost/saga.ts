import { call, put } from 'typed-redux-saga';

import { onLatest } from '@/workflow/watch';

import { ActionType, fetchMeetUpYourOwnPostReceived, fetchMeetUpYourOwnPostRequestFailed } from './actions';
import { getYourOwnPost, parseMeetUpYourOwnPostResponse } from './api';

export function* MeetUpYourOwnPostRequestSaga() {
  const post = parseMeetUpYourOwnPostResponse(yield* call(getYourOwnPost));
  yield* put(fetchMeetUpYourOwnPostReceived(post));
}

export function* OwnPostSaga() {
  yield* onLatest(ActionType.FetchMeetUpYourOwnPostRequested, MeetUpYourOwnPostRequestSaga, {
    failed: fetchMeetUpYourOwnPostRequestFailed,
  });
}

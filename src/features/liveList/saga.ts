import { call, put, race, take } from 'typed-redux-saga';

import { fetchLiveCasts } from '@/features/live/api';
import { parseFetchLiveCastsResponse } from '@/features/live/parsers';
import { onLatest } from '@/workflow/watch';

import { ActionType, fetchLiveCastsFailed, fetchLiveCastsSucceeded } from './actions';

export function* fetchLiveCastsRequestedSaga() {
  for (;;) {
    const { reply } = yield* race({
      reply: call(fetchLiveCasts),
      // The list on its way may still hold a live that has just ended.
      ended: take(ActionType.RemoveLiveCast),
    });
    if (reply) return yield* put(fetchLiveCastsSucceeded(parseFetchLiveCastsResponse(reply)));
  }
}

export function* LiveListSaga() {
  yield* onLatest(ActionType.FetchLiveCastsRequested, fetchLiveCastsRequestedSaga, {
    failed: fetchLiveCastsFailed,
  });
}

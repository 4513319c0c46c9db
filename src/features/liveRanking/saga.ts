import { call, put } from 'typed-redux-saga';

import { onLatest } from '@/workflow/watch';

import { ActionType, fetchLiveCastsRankingsFailure, fetchLiveCastsRankingsSuccess } from './actions';
import { fetchLiveCastsRankings, parseLiveCastsRankingsResponse } from './api';

export function* LiveCastsRankingsRequestSaga() {
  const reply = yield* call(fetchLiveCastsRankings);
  yield* put(fetchLiveCastsRankingsSuccess(parseLiveCastsRankingsResponse(reply)));
}

export function* LiveCastsRankingsSaga() {
  yield* onLatest(ActionType.FetchLiveCastsRankingsRequest, LiveCastsRankingsRequestSaga, {
    failed: fetchLiveCastsRankingsFailure,
  });
}

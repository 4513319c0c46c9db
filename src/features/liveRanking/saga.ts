import { put } from 'typed-redux-saga';

import { ActionType as BlockActionType } from '@/features/block/actions';
import { ActionType as NotifyActionType } from '@/features/liveCastNotify/actions';
import { upToDate } from '@/workflow/upToDate';
import { onLatest } from '@/workflow/watch';

import { ActionType, fetchLiveCastsRankingsFailure, fetchLiveCastsRankingsSuccess } from './actions';
import { fetchLiveCastsRankings, parseLiveCastsRankingsResponse } from './api';

/** Each caster comes with whether she is blocked, and whether the member hears of her lives. */
const changes = [
  BlockActionType.OperateBlockSuccess,
  NotifyActionType.FollowLiveCastSucceeded,
  NotifyActionType.UnfollowLiveCastSucceeded,
];

export function* LiveCastsRankingsRequestSaga() {
  const reply = yield* upToDate(changes, fetchLiveCastsRankings);
  yield* put(fetchLiveCastsRankingsSuccess(parseLiveCastsRankingsResponse(reply)));
}

export function* LiveCastsRankingsSaga() {
  yield* onLatest(ActionType.FetchLiveCastsRankingsRequest, LiveCastsRankingsRequestSaga, {
    failed: fetchLiveCastsRankingsFailure,
  });
}

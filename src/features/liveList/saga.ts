import { put } from 'typed-redux-saga';

import { ActionType as BlockActionType } from '@/features/block/actions';
import { fetchLiveCasts } from '@/features/live/api';
import { parseFetchLiveCastsResponse } from '@/features/live/parsers';
import { upToDate } from '@/workflow/upToDate';
import { onLatest } from '@/workflow/watch';

import { ActionType, fetchLiveCastsFailed, fetchLiveCastsSucceeded } from './actions';

export function* fetchLiveCastsRequestedSaga() {
  // The list on its way may still hold a live that has just ended, or one of who was just blocked.
  const changes = [ActionType.RemoveLiveCast, BlockActionType.OperateBlockSuccess];
  const reply = yield* upToDate(changes, fetchLiveCasts);
  yield* put(fetchLiveCastsSucceeded(parseFetchLiveCastsResponse(reply)));
}

export function* LiveListSaga() {
  yield* onLatest(ActionType.FetchLiveCastsRequested, fetchLiveCastsRequestedSaga, {
    failed: fetchLiveCastsFailed,
  });
}

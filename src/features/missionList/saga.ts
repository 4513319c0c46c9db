import { call, put } from 'typed-redux-saga';

import { onLatest } from '@/workflow/watch';

import { ActionType, fetchUserMissionsFailed, fetchUserMissionsSucceeded } from './actions';
import { parseFetchUserMissionsResponse, postMissions } from './api';

export function* fetchUserMissionsRequestedSaga() {
  yield* put(fetchUserMissionsSucceeded(parseFetchUserMissionsResponse(yield* call(postMissions))));
}

export function* MissionListSaga() {
  yield* onLatest(ActionType.FetchUserMissionsRequested, fetchUserMissionsRequestedSaga, {
    failed: fetchUserMissionsFailed,
  });
}

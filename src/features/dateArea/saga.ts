import { call, put } from 'typed-redux-saga';

import { onLatest } from '@/workflow/watch';

import { ActionType, fetchDateAreaFailed, fetchDateAreaSuccess } from './actions';
import { getDateAreas, parseDateAreaListResponse } from './api';

export function* fetchDateAreaSaga() {
  const response = yield* call(getDateAreas);
  yield* put(fetchDateAreaSuccess(parseDateAreaListResponse(response)));
}

export function* DateAreaSaga() {
  yield* onLatest(ActionType.FetchDateAreaRequested, fetchDateAreaSaga, { failed: fetchDateAreaFailed });
}

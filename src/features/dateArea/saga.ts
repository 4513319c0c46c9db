import { call, put, select } from 'typed-redux-saga';

import { countrySelector } from '@/features/welcome/selectors';
import { onLatest } from '@/workflow/watch';

import { ActionType, fetchDateAreaFailed, fetchDateAreaSuccess } from './actions';
import { getDateAreas, parseDateAreaListResponse } from './api';

export function* fetchDateAreaSaga() {
  const country = yield* select(countrySelector);
  const response = yield* call(getDateAreas, country);
  yield* put(fetchDateAreaSuccess(parseDateAreaListResponse(response)));
}

export function* DateAreaSaga() {
  yield* onLatest(ActionType.FetchDateAreaRequested, fetchDateAreaSaga, { failed: fetchDateAreaFailed });
}

import { call, put } from 'typed-redux-saga';

import { afterQuiet } from '@/workflow/watch';

import { ActionType, checkBoostStatusFailed, checkBoostStatusSucceeded } from './actions';
import { getBoostStatus, parseImpressionBoostStatusListResponse } from './api';

/** Several parts of the screen ask at once; the service is asked once. */
const quietMs = 100;

export function* CheckBoostStatusRequestSaga() {
  const response = yield* call(getBoostStatus);
  yield* put(checkBoostStatusSucceeded(parseImpressionBoostStatusListResponse(response)[0]));
}

export function* BoostSaga() {
  yield* afterQuiet(quietMs, ActionType.CheckBoostStatusRequest, CheckBoostStatusRequestSaga, {
    failed: checkBoostStatusFailed,
  });
}

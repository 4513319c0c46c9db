import { call, put } from 'typed-redux-saga';

import { onLatest } from '@/workflow/watch';

import { ActionType, requestViolationsFailed, requestViolationsSuccess } from './actions';
import { getViolations, parseViolationsListResponse } from './api';

export function* RequestViolations() {
  yield* put(requestViolationsSuccess(parseViolationsListResponse(yield* call(getViolations))));
}

export function* ViolationsSaga() {
  yield* onLatest(ActionType.RequestViolations, RequestViolations, { failed: requestViolationsFailed });
}

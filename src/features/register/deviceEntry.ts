/** The service's note of a phone whose owner looks at example members before signing up. */
import { call, put } from 'typed-redux-saga';

import { requireSuccess } from '@/api/reply';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  deleteBeforeCreateFailure,
  deleteBeforeCreateSuccess,
  fetchBeforeCreateFailure,
  fetchBeforeCreateSuccess,
  postBeforeCreateFailure,
  postBeforeCreateSuccess,
  type deleteBeforeCreateRequest,
  type fetchBeforeCreateRequest,
  type postBeforeCreateRequest,
} from './actions';
import { deleteBeforeCreate, getBeforeCreate, parseBeforeCreateResponse, postBeforeCreate } from './api';

export function* PostBeforeCreateRequestSaga(entry: ReturnType<typeof postBeforeCreateRequest>) {
  const reply = yield* call(postBeforeCreate, entry);
  yield* put(postBeforeCreateSuccess(parseBeforeCreateResponse(reply)));
}

export function* FetchBeforeCreateRequestSaga(entry: ReturnType<typeof fetchBeforeCreateRequest>) {
  const reply = yield* call(getBeforeCreate, entry);
  yield* put(fetchBeforeCreateSuccess(parseBeforeCreateResponse(reply)));
}

export function* DeleteBeforeCreateRequestSaga(entry: ReturnType<typeof deleteBeforeCreateRequest>) {
  requireSuccess(yield* call(deleteBeforeCreate, entry));
  yield* put(deleteBeforeCreateSuccess());
}

/** Each by itself: the steps of the registration, which begins at the same moment, cancel none of them. */
export function* DeviceEntrySaga() {
  yield* onLatest(ActionType.PostBeforeCreateRequest, PostBeforeCreateRequestSaga, {
    failed: postBeforeCreateFailure,
  });
  yield* onLatest(ActionType.FetchBeforeCreateRequest, FetchBeforeCreateRequestSaga, {
    failed: fetchBeforeCreateFailure,
  });
  yield* onLatest(ActionType.DeleteBeforeCreateRequest, DeleteBeforeCreateRequestSaga, {
    outlivesLogin: true,
    failed: deleteBeforeCreateFailure,
  });
}

/** The service's note of a phone whose owner looks at example members before signing up. */
import { call, put, select } from 'typed-redux-saga';

import { wire } from '@/api/profileRecords';
import { countrySelector } from '@/features/welcome/selectors';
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
  const country = yield* select(countrySelector);
  const info = parseBeforeCreateResponse(yield* call(postBeforeCreate, entry, country));
  yield* put(info ? postBeforeCreateSuccess(info) : postBeforeCreateFailure());
}

export function* FetchBeforeCreateRequestSaga(entry: ReturnType<typeof fetchBeforeCreateRequest>) {
  const country = yield* select(countrySelector);
  const info = parseBeforeCreateResponse(yield* call(getBeforeCreate, entry, country));
  yield* put(info ? fetchBeforeCreateSuccess(info) : fetchBeforeCreateFailure());
}

export function* DeleteBeforeCreateRequestSaga(entry: ReturnType<typeof deleteBeforeCreateRequest>) {
  const country = yield* select(countrySelector);
  const { data } = yield* call(deleteBeforeCreate, entry, country);
  yield* put(wire(data).result === true ? deleteBeforeCreateSuccess() : deleteBeforeCreateFailure());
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

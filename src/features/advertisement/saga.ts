/*
 * Fetches the advertisements of one kind on request and puts them into the store.
 */
import { call, put } from 'typed-redux-saga';

import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  failedFetchAdvertisement,
  successFetchAdvertisement,
  type fetchAdvertisement,
} from './actions';
import { getAdvertisements, parseSuccessResponse } from './api';

type Request = ReturnType<typeof fetchAdvertisement>;

export function* FetchAdvertisementSaga({ advType }: Request) {
  const reply = yield* call(getAdvertisements, advType);
  yield* put(successFetchAdvertisement(advType, parseSuccessResponse(reply)));
}

export function* AdvertisementSaga() {
  // The kind serves as the key of a request and goes into its failure as well, so that the reducer
  // stops waiting for that kind only.
  yield* onLatest<Request>(ActionType.FetchAdvertisement, FetchAdvertisementSaga, {
    key: ({ advType }) => advType,
    failed: (_, { advType }) => failedFetchAdvertisement(advType),
  });
}

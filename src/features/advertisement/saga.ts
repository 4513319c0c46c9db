import { call, put, select } from 'typed-redux-saga';

import { credentialsSelector } from '@/features/login/selectors';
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
  const login = yield* select(credentialsSelector);
  if (!login) return;
  const ads = parseSuccessResponse(yield* call(getAdvertisements, login.token, advType, login.country));
  yield* put(ads ? successFetchAdvertisement(advType, ads) : failedFetchAdvertisement());
}

export function* AdvertisementSaga() {
  yield* onLatest<Request>(ActionType.FetchAdvertisement, FetchAdvertisementSaga, {
    key: ({ advType }) => advType,
    failed: failedFetchAdvertisement,
  });
}

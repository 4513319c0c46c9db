import { call, put } from 'typed-redux-saga';

import { isUnclear, refusalOf } from '@/api/envelope';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { onFirst } from '@/workflow/watch';

import {
  ActionType,
  exchangeWithPointsFailed,
  exchangeWithPointsSucceeded,
  type exchangeWithPointsRequested,
} from './actions';
import { parseSuccessResponse, postExchange } from './api';

export function* ExchangeWithPointsRequestedSaga({
  exchangePointNum,
  successCallback,
}: ReturnType<typeof exchangeWithPointsRequested>) {
  try {
    parseSuccessResponse(yield* call(postExchange, exchangePointNum));
  } catch (error) {
    // The points may be gone all the same: the balance tells.
    if (isUnclear(error)) yield* put(fetchMyProfileRequested());
    throw error;
  }
  yield* put(exchangeWithPointsSucceeded());
  yield* put(fetchMyProfileRequested());
  successCallback?.();
}

export function* ExchangeOfLikesSaga() {
  yield* onFirst(ActionType.ExchangeWithPointsRequest, ExchangeWithPointsRequestedSaga, {
    failed: (error) => {
      tellFailure(error);
      return exchangeWithPointsFailed(refusalOf(error));
    },
  });
}

import { call, put } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { t } from '@/localization/translate';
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
  yield* makeSure(
    function* () {
      return parseSuccessResponse(yield* call(postExchange, exchangePointNum));
    },
    // An equal exchange before leaves the same balance.
    undefined,
    { costs: true, where: t('unsure.where.PointsAndLikes') },
  );
  yield* put(exchangeWithPointsSucceeded());
  successCallback?.();
}

export function* ExchangeOfLikesSaga() {
  yield* onFirst(ActionType.ExchangeWithPointsRequest, ExchangeWithPointsRequestedSaga, {
    failed: told(exchangeWithPointsFailed),
  });
}

import { call, put, select } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told, Unsure } from '@/features/errorInterceptor/tellFailure';
import { askForMyProfile } from '@/features/mainUserProfile/askForMyProfile';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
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
  const before = yield* select(myProfileSelector);
  yield* makeSure<unknown>(
    function* () {
      return parseSuccessResponse(yield* call(postExchange, exchangePointNum));
    },
    // Also after a refusal: the points may be lacking because the phone has repeated the call by itself.
    function* () {
      yield* askForMyProfile({ quiet: true });
      const now = yield* select(myProfileSelector);
      const isDone =
        before &&
        now?.point === before.point - exchangePointNum &&
        now.remainRelationCount === before.remainRelationCount + exchangePointNum;
      // A lost call may still be on its way.
      if (!isDone) throw new Unsure();
      return true;
    },
    { costs: true, isOnce: true, where: t('unsure.where.PointsAndLikes') },
  );
  yield* put(exchangeWithPointsSucceeded());
  successCallback?.();
}

export function* ExchangeOfLikesSaga() {
  yield* onFirst(ActionType.ExchangeWithPointsRequest, ExchangeWithPointsRequestedSaga, {
    failed: told(exchangeWithPointsFailed),
  });
}

import { call, put, select } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told, Unsure } from '@/features/errorInterceptor/tellFailure';
import { askForMyProfile } from '@/features/mainUserProfile/askForMyProfile';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { t } from '@/localization/translate';
import { onFirst } from '@/workflow/watch';

import {
  ActionType,
  exchangeWithPointsFailed,
  exchangeWithPointsSucceeded,
  type exchangeWithPointsRequested,
} from './actions';
import { parseSuccessResponse, postExchange } from './api';
import { postErrorSelector } from './selectors';

export function* ExchangeWithPointsRequestedSaga({
  exchangePointNum,
  successCallback,
}: ReturnType<typeof exchangeWithPointsRequested>) {
  // Nobody may know yet what became of the last one, and it would pass for this one.
  if (yield* select(postErrorSelector)) yield* askForMyProfile({ quiet: true });
  const before = yield* select(myProfileSelector);
  /** Whether the own profile tells of this exchange. */
  const isKnown = (now?: MyProfile) =>
    before !== undefined &&
    now?.point === before.point - exchangePointNum &&
    now.remainRelationCount === before.remainRelationCount + exchangePointNum;
  yield* makeSure<unknown>(
    function* () {
      parseSuccessResponse(yield* call(postExchange, exchangePointNum));
      // The profile that is fetched next may get lost, and what it lacks would prove the next exchange.
      const now = yield* select(myProfileSelector);
      const balances = now &&
        !isKnown(now) && {
          point: now.point - exchangePointNum,
          remainRelationCount: now.remainRelationCount + exchangePointNum,
        };
      yield* put(exchangeWithPointsSucceeded(balances || undefined));
      return true;
    },
    // Also after a refusal: the points may be lacking because the phone has repeated the call by itself.
    function* () {
      yield* askForMyProfile({ quiet: true });
      // A lost call may still be on its way.
      if (!isKnown(yield* select(myProfileSelector))) throw new Unsure();
      yield* put(exchangeWithPointsSucceeded());
      return true;
    },
    { costs: true, isOnce: true, where: t('unsure.where.PointsAndLikes') },
  );
  successCallback?.();
}

export function* ExchangeOfLikesSaga() {
  yield* onFirst(ActionType.ExchangeWithPointsRequest, ExchangeWithPointsRequestedSaga, {
    failed: told(exchangeWithPointsFailed),
  });
}

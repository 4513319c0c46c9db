import { call, put } from 'typed-redux-saga';

import { setIsNeedCheckLackOfPoints } from '@/features/billing/actions';
import { told } from '@/features/errorInterceptor/tellFailure';
import { openInsight } from '@/features/profileDetail/openInsight';
import { onFirst } from '@/workflow/watch';

import {
  ActionType,
  fetchPickedUpDataFailed,
  fetchPickedUpDataSucceeded,
  type fetchPickedUpDataRequested,
} from './actions';
import { parsePickedUpDataResponse, postPickedUpData } from './api';

export function* FetchPickedUpDataRequestSaga({ userId }: ReturnType<typeof fetchPickedUpDataRequested>) {
  const pickedUpData = yield* openInsight(
    userId,
    function* () {
      return parsePickedUpDataResponse(yield* call(postPickedUpData, userId));
    },
    ({ pickedUpdataForFree }) => Boolean(pickedUpdataForFree),
  );
  yield* put(fetchPickedUpDataSucceeded(userId, pickedUpData));
  yield* put(setIsNeedCheckLackOfPoints('pickupData'));
}

export function* PickedUpDataSaga() {
  yield* onFirst(ActionType.FetchPickedUpDataRequest, FetchPickedUpDataRequestSaga, {
    key: ({ userId }) => userId,
    failed: told((_, { userId }) => fetchPickedUpDataFailed(userId)),
  });
}

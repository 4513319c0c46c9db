import { call, put } from 'typed-redux-saga';

import { setIsNeedCheckLackOfPoints } from '@/features/billing/actions';
import { lookAgain } from '@/features/profileDetail/lookAgain';
import { onFirst } from '@/workflow/watch';

import {
  ActionType,
  fetchPickedUpDataFailed,
  fetchPickedUpDataSucceeded,
  type fetchPickedUpDataRequested,
} from './actions';
import { parsePickedUpDataResponse, postPickedUpData } from './api';

export function* FetchPickedUpDataRequestSaga({ userId }: ReturnType<typeof fetchPickedUpDataRequested>) {
  try {
    const pickedUpData = parsePickedUpDataResponse(yield* call(postPickedUpData, userId));
    yield* put(fetchPickedUpDataSucceeded(userId, pickedUpData));
  } catch (error) {
    yield* put(fetchPickedUpDataFailed(userId));
    yield* lookAgain(error, userId);
    throw error;
  }
  yield* put(setIsNeedCheckLackOfPoints('pickupData'));
}

export function* PickedUpDataSaga() {
  yield* onFirst(ActionType.FetchPickedUpDataRequest, FetchPickedUpDataRequestSaga, {
    key: ({ userId }) => userId,
  });
}

import { call, put } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { updateCallAllow } from '@/features/mainUserProfile/actions';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  updateCallAllowFailed,
  updateCallAllowSucceeded,
  type updateCallAllowRequest,
} from './actions';
import { parseCallAllowResponse, postCallAllow } from './api';

export function* UpdateCallAllowRequestSaga({ payload }: ReturnType<typeof updateCallAllowRequest>) {
  const allowed = parseCallAllowResponse(yield* call(postCallAllow, payload));
  yield* put(updateCallAllow(allowed));
  yield* put(updateCallAllowSucceeded(allowed));
}

export function* CallsSaga() {
  yield* onLatest(ActionType.UpdateCallAllowRequest, UpdateCallAllowRequestSaga, {
    failed: (error) => {
      tellFailure(error);
      return updateCallAllowFailed(refusalOf(error));
    },
  });
}

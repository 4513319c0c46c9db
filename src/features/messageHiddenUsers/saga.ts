import { call, put, select } from 'typed-redux-saga';

import { isUnclear, refusalOf } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { told } from '@/features/errorInterceptor/tellFailure';
import { onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchMessageHiddenUsersFailure,
  fetchMessageHiddenUsersRequest,
  fetchMessageHiddenUsersSuccess,
  unhideHiddenUserFailure,
  unhideHiddenUserSuccess,
  type unhideHiddenUserRequest,
} from './actions';
import { getHiddenUsers, parseHiddenUsersResponse, unhideUser } from './api';
import { pageNumberSelector } from './selectors';

export function* FetchMessageHiddenUsersRequestSaga() {
  const page = yield* select(pageNumberSelector);
  const { rows, sent } = parseHiddenUsersResponse(yield* call(getHiddenUsers, page));
  yield* put(fetchMessageHiddenUsersSuccess(rows, sent));
}

export function* unhideHiddenUserRequestSaga({ targetUserId }: ReturnType<typeof unhideHiddenUserRequest>) {
  try {
    requireSuccess(yield* call(unhideUser, targetUserId));
  } catch (error) {
    // It may have been done all the same: the list tells.
    if (isUnclear(error)) yield* put(fetchMessageHiddenUsersRequest(true));
    throw error;
  }
  yield* put(unhideHiddenUserSuccess(targetUserId));
}

export function* MessageHiddenUsersSaga() {
  yield* onLatest(ActionType.FetchMessageHiddenUsersRequest, FetchMessageHiddenUsersRequestSaga, {
    failed: (error) => fetchMessageHiddenUsersFailure(refusalOf(error)),
  });
  yield* onFirst(ActionType.UnhideHiddenUserRequest, unhideHiddenUserRequestSaga, {
    failed: told(unhideHiddenUserFailure),
  });
}

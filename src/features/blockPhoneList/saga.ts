import { call, put, select } from 'typed-redux-saga';

import { requireSuccess } from '@/api/reply';
import { told } from '@/features/errorInterceptor/tellFailure';
import { onEvery, onLatest } from '@/workflow/watch';

import {
  ActionType,
  deleteBlockedPhoneFailed,
  deleteBlockedPhoneSucceeded,
  fetchBlockPhoneListFailed,
  fetchBlockPhoneListSucceeded,
  refreshBlockPhoneList,
  removeFromBlockPhoneList,
  type deleteBlockedPhoneRequested,
} from './actions';
import { getBlockPhoneList, parseFetchBlockPhoneListResponse, postDeleteBlockedPhone } from './api';
import { pageSelector } from './selectors';

export function* FetchBlockPhoneListRequestSaga() {
  const page = yield* select(pageSelector);
  const { rows, sent } = parseFetchBlockPhoneListResponse(yield* call(getBlockPhoneList, page));
  yield* put(fetchBlockPhoneListSucceeded(rows, sent));
}

export function* DeleteBlockedPhoneRequestSaga({
  phoneNumber,
}: ReturnType<typeof deleteBlockedPhoneRequested>) {
  try {
    requireSuccess(yield* call(postDeleteBlockedPhone, phoneNumber));
  } catch (error) {
    // It may have gone all the same.
    yield* put(refreshBlockPhoneList());
    throw error;
  }
  yield* put(deleteBlockedPhoneSucceeded());
  yield* put(removeFromBlockPhoneList(phoneNumber));
}

export function* BlockPhoneListSaga() {
  const requests = [ActionType.FetchBlockPhoneListRequest, ActionType.RefreshBlockPhoneList];
  yield* onLatest(requests, FetchBlockPhoneListRequestSaga, { failed: fetchBlockPhoneListFailed });
  yield* onEvery(ActionType.DeleteBlockedPhoneRequest, DeleteBlockedPhoneRequestSaga, {
    failed: told(deleteBlockedPhoneFailed),
  });
}

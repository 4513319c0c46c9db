import { call, put } from 'typed-redux-saga';

import { requireSuccess } from '@/api/reply';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { onFirst } from '@/workflow/watch';

import {
  ActionType,
  postBlockPhoneActionFailed,
  postBlockPhoneActionSucceeded,
  postBulkBlockPhoneActionFailed,
  postBulkBlockPhoneActionSucceeded,
  type postBlockPhoneActionRequested,
  type postBulkBlockPhoneActionRequested,
} from './actions';
import { postBlockPhone, postBulkBlockPhone } from './api';

export function* PostBlockPhoneRequestedSaga({
  postBlockPhoneParams,
}: ReturnType<typeof postBlockPhoneActionRequested>) {
  requireSuccess(yield* call(postBlockPhone, postBlockPhoneParams.phoneNumber));
  yield* put(postBlockPhoneActionSucceeded());
}

export function* PostBulkBlockPhoneActionRequestedSaga({
  postBlockPhoneNumbersParams,
}: ReturnType<typeof postBulkBlockPhoneActionRequested>) {
  requireSuccess(yield* call(postBulkBlockPhone, postBlockPhoneNumbersParams.phoneNumbers));
  yield* put(postBulkBlockPhoneActionSucceeded());
}

export function* PostBlockPhoneSaga() {
  yield* onFirst(ActionType.PostBlockPhoneRequest, PostBlockPhoneRequestedSaga, {
    failed: (error) => {
      tellFailure(error);
      return postBlockPhoneActionFailed();
    },
  });
  yield* onFirst(ActionType.PostBulkBlockPhoneRequest, PostBulkBlockPhoneActionRequestedSaga, {
    failed: (error) => {
      tellFailure(error);
      return postBulkBlockPhoneActionFailed();
    },
  });
}

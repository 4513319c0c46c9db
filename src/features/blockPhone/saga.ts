/*
 * Sends the numbers to block and tells how it went. Both sagas put their success only after
 * makeSure has returned; if it throws, that line isn't reached and the failure is left to the
 * watcher. A single number comes with a check against the list of blocked numbers, a bulk request
 * without one.
 */
import { call, put } from 'typed-redux-saga';

import { requireSuccess } from '@/api/reply';
import { getBlockPhoneList, parseFetchBlockPhoneListResponse } from '@/features/blockPhoneList/api';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { t } from '@/localization/translate';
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
  const { phoneNumber } = postBlockPhoneParams;
  yield* makeSure<true>(
    function* () {
      return requireSuccess(yield* call(postBlockPhone, phoneNumber));
    },
    function* () {
      const { rows } = parseFetchBlockPhoneListResponse(yield* call(getBlockPhoneList, 1));
      // Gives true or undefined, never false: only page 1 was read, so a miss there doesn't prove
      // that the number isn't blocked. The strings have to be equal, so the service must list the
      // number in the form in which it was posted.
      return rows.some((row) => row.phoneNumber === phoneNumber) || undefined;
    },
    { isOnce: true, where: t('unsure.where.BlockedNumbers') },
  );
  yield* put(postBlockPhoneActionSucceeded());
}

export function* PostBulkBlockPhoneActionRequestedSaga({
  postBlockPhoneNumbersParams,
}: ReturnType<typeof postBulkBlockPhoneActionRequested>) {
  yield* makeSure<true>(
    function* () {
      return requireSuccess(yield* call(postBulkBlockPhone, postBlockPhoneNumbersParams.phoneNumbers));
    },
    undefined, // A phone's contacts may fill many pages of the list.
    { where: t('unsure.where.BlockedNumbers') },
  );
  yield* put(postBulkBlockPhoneActionSucceeded());
}

export function* PostBlockPhoneSaga() {
  yield* onFirst(ActionType.PostBlockPhoneRequest, PostBlockPhoneRequestedSaga, {
    failed: told(postBlockPhoneActionFailed),
  });
  yield* onFirst(ActionType.PostBulkBlockPhoneRequest, PostBulkBlockPhoneActionRequestedSaga, {
    failed: told(postBulkBlockPhoneActionFailed),
  });
}

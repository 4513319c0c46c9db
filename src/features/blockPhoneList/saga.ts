/*
 * Loads pages of the blocked numbers and removes a number. A removal goes through makeSure, whose
 * check walks the list in search of the number. Once it is sure, the success and the loss of the
 * row are put; if not, the list is refreshed where it is open, and the error goes on.
 */
import { call, put, select } from 'typed-redux-saga';

import { requireSuccess } from '@/api/reply';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { t } from '@/localization/translate';
import { currentRouteName } from '@/routes/navigationRef';
import { RouteName } from '@/routes/routeName';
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

/** On whatever page it may stand; the list ends with an empty one. */
function* isHeld(phoneNumber: string) {
  // An error on a page leaves the loop, so a walk that was cut short isn't taken for a miss.
  for (let page = 1; ; page += 1) {
    const { rows, sent } = parseFetchBlockPhoneListResponse(yield* call(getBlockPhoneList, page));
    if (rows.some((row) => row.phoneNumber === phoneNumber)) return true;
    // With two filled pages this asks for three: the empty third one shows that the number is
    // gone.
    if (sent === 0) return false;
  }
}

export function* DeleteBlockedPhoneRequestSaga({
  phoneNumber,
}: ReturnType<typeof deleteBlockedPhoneRequested>) {
  try {
    yield* makeSure<true>(
      function* () {
        return requireSuccess(yield* call(postDeleteBlockedPhone, phoneNumber));
      },
      function* () {
        // Here absence is the proof, so the answer is turned round: a number that is still held
        // gives undefined, not false.
        return !(yield* isHeld(phoneNumber)) || undefined;
      },
      { isOnce: true, where: t('unsure.where.BlockedNumbers') },
    );
  } catch (error) {
    // It may have gone all the same. What came for a list that is closed would be all that its next opening shows.
    if (currentRouteName() === RouteName.BlockPhoneList) yield* put(refreshBlockPhoneList());
    // Keeps the two actions below from telling of a removal that nobody could confirm, and lets
    // the watcher put the failure that ends deleteRequesting.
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

import { call, put, select } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { mayBeMade, told } from '@/features/errorInterceptor/tellFailure';
import { t } from '@/localization/translate';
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
import { countHidden } from './countHidden';
import { pageNumberSelector } from './selectors';

export function* FetchMessageHiddenUsersRequestSaga() {
  const page = yield* select(pageNumberSelector);
  const { rows, sent } = parseHiddenUsersResponse(yield* call(getHiddenUsers, page));
  yield* put(fetchMessageHiddenUsersSuccess(rows, sent));
}

export function* unhideHiddenUserRequestSaga({ targetUserId }: ReturnType<typeof unhideHiddenUserRequest>) {
  try {
    yield* makeSure(
      function* () {
        return requireSuccess(yield* call(unhideUser, targetUserId));
      },
      function* () {
        return (yield* countHidden([targetUserId])) === 0 || undefined;
      },
      { where: t('main.tab.Talk') },
    );
  } catch (error) {
    // It may have been done all the same: the list tells.
    if (mayBeMade(error)) yield* put(fetchMessageHiddenUsersRequest(true));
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

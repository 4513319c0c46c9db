import { call, put, select } from 'typed-redux-saga';

import { isRefusal } from '@/api/envelope';
import { requireNoRefusal, requireSuccess } from '@/api/reply';
import { fetchChatMessages, parseFetchChatMessagesResponse } from '@/features/chat/api';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { upToDate } from '@/workflow/upToDate';
import { inTurn, onEvery, onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  applyInstantDateFailed,
  applyInstantDateSucceeded,
  fetchAssociationUserIdsFailed,
  fetchAssociationUserIdsSucceeded,
  fetchInstantDateSettingFailed,
  fetchInstantDateSettingRequested,
  fetchInstantDateSettingSucceeded,
  fetchInstantDatesFailed,
  fetchInstantDatesSucceeded,
  updateInstantDateSettingFailed,
  updateInstantDateSettingSucceeded,
  type applyInstantDateRequested,
  type skipInstantDateRequested,
  type updateInstantDateSettingRequested,
} from './actions';
import {
  getAssociationUserIds,
  getInstantDates,
  getInstantDateSetting,
  parseAssociationUserIdsResponse,
  parseInstantDatesResponse,
  parseInstantDateSettingResponse,
  patchInstantDateSetting,
  postInstantDateMessage,
  postInstantDateSkip,
} from './api';
import { roomIdOf } from './roomId';

export function* FetchInstantDateSettingRequestedSaga() {
  const ends = [ActionType.UpdateInstantDateSettingSucceeded, ActionType.UpdateInstantDateSettingFailed];
  const reply = yield* upToDate(ends, getInstantDateSetting);
  yield* put(fetchInstantDateSettingSucceeded(parseInstantDateSettingResponse(reply)));
}

export function* UpdateInstantDateSettingRequestedSaga({
  type: _,
  ...setting
}: ReturnType<typeof updateInstantDateSettingRequested>) {
  try {
    requireSuccess(yield* call(patchInstantDateSetting, setting));
  } catch (error) {
    // Only the service knows which of the changes it has taken.
    yield* put(fetchInstantDateSettingRequested());
    throw error;
  }
  yield* put(updateInstantDateSettingSucceeded(setting));
}

export function* FetchAssociationUserIdsRequestedSaga() {
  const reply = yield* call(getAssociationUserIds);
  yield* put(fetchAssociationUserIdsSucceeded(parseAssociationUserIdsResponse(reply)));
}

export function* FetchInstantDatesRequestedSaga() {
  yield* put(fetchInstantDatesSucceeded(parseInstantDatesResponse(yield* call(getInstantDates))));
}

/** Clocks differ, and the same template may have gone to the same man on another day. */
const sameTryMs = 300_000;

/** Whether the answer stands in the room that it opens. Without a match there is no room, and so no answer. */
function* findAnswer(userId: number, message: string, since: number) {
  const ownId = (yield* select(myProfileSelector))?.userId;
  if (ownId === undefined) return undefined;
  try {
    const reply = yield* call(fetchChatMessages, roomIdOf(userId, ownId), 1);
    const isThere = parseFetchChatMessagesResponse(reply).rows.some(
      ({ type, content, createdAt }) =>
        type === 'instant_date_message' && content === message && createdAt > since - sameTryMs,
    );
    return isThere || undefined;
  } catch (error) {
    // An overloaded service says nothing about the room, though its reply may look like a refusal.
    if (isRefusal(error)) return undefined;
    throw error;
  }
}

export function* ApplyInstantDateRequestedSaga({
  type: _,
  ...answer
}: ReturnType<typeof applyInstantDateRequested>) {
  const since = Date.now();
  yield* makeSure(
    function* () {
      requireNoRefusal(yield* call(postInstantDateMessage, answer));
      return true;
    },
    () => findAnswer(answer.userId, answer.message, since),
    { isOnce: true, where: t('unsure.where.Chat') },
  );
  yield* put(applyInstantDateSucceeded(answer));
}

export function* SkipInstantDateRequestedSaga({ id }: ReturnType<typeof skipInstantDateRequested>) {
  yield* call(postInstantDateSkip, id);
}

export function* OffersSaga() {
  yield* onLatest(ActionType.FetchInstantDateSettingRequested, FetchInstantDateSettingRequestedSaga, {
    failed: fetchInstantDateSettingFailed,
  });
  yield* inTurn(ActionType.UpdateInstantDateSettingRequested, UpdateInstantDateSettingRequestedSaga, {
    failed: told(updateInstantDateSettingFailed),
  });
  yield* onLatest(ActionType.FetchAssociationUserIdsRequested, FetchAssociationUserIdsRequestedSaga, {
    failed: fetchAssociationUserIdsFailed,
  });
  yield* onLatest(ActionType.FetchInstantDatesRequested, FetchInstantDatesRequestedSaga, {
    failed: fetchInstantDatesFailed,
  });
  yield* onFirst(ActionType.ApplyInstantDateRequested, ApplyInstantDateRequestedSaga, {
    key: ({ id }) => id,
    failed: told((refusal, { id }) => applyInstantDateFailed(id, refusal)),
  });
  // It is gone for her all the same.
  yield* onEvery(ActionType.SkipInstantDateRequested, SkipInstantDateRequestedSaga);
}

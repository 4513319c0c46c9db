import { call, put, select } from 'typed-redux-saga';

import { requireRecord } from '@/api/record';
import { requireSuccess, type Reply } from '@/api/reply';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { mayBeMade, tellFailure } from '@/features/errorInterceptor/tellFailure';
import { selectedFiltersSelector } from '@/features/matchedUserFilterSetting/selectors';
import { countHidden } from '@/features/messageHiddenUsers/countHidden';
import { t } from '@/localization/translate';
import { upToDate } from '@/workflow/upToDate';
import { afterQuiet, inTurn, onEvery, onLatest } from '@/workflow/watch';

import {
  ActionType,
  countKeywordFailed,
  countKeywordSucceeded,
  fetchEachUserMessagesFailed,
  fetchEachUserMessagesSucceeded,
  fetchMessagesFailed,
  fetchMessagesSucceeded,
  hideUserFailed,
  hideUserSucceeded,
  readMessageFailed,
  readMessageSucceeded,
  unreadMessageCountFailed,
  unreadMessageCountSucceeded,
  updateNeedRefreshMatchingList,
  updatePinnedFailed,
  updatePinnedSucceeded,
  type countKeywordRequested,
  type fetchEachUserMessagesRequested,
  type hideUserRequested,
  type readMessageRequested,
  type refreshMessageList,
  type updatePinnedRequested,
} from './actions';
import {
  countKeyword,
  fetchMessages,
  hideUser,
  parseCountKeywordResponse,
  parseFetchMessagesResponse,
  parseSearchMessagesResponse,
  readMatch,
  readMessage,
  searchMessages,
  unreadMessageCount,
  updatePinned,
} from './api';
import type { MatchListType } from './lists';
import { UnreadMessageCount } from './records';
import { dataSetSelector, eachUserSelector, pinnedSelector } from './selectors';

/** Changes of the tab or the filters come in bursts. */
const quietMs = 100;

function* fetchPage(filterType: MatchListType, pinned: boolean, page: number) {
  const filters = yield* select(selectedFiltersSelector);
  return parseFetchMessagesResponse(yield* call(fetchMessages, filterType, { page, filters, pinned }));
}

/** The next page of a list; the pinned conversations all come before the first one. */
export function* fetchMessagesRequestedSaga({ payload }: ReturnType<typeof refreshMessageList>) {
  const { filterType, keywords = [], reason } = payload;
  if (filterType === 'messaging') {
    let pinnedRows = yield* select(pinnedSelector);
    while (!pinnedRows.isFinishedPaging) {
      const page = yield* fetchPage(filterType, true, pinnedRows.pageNumber);
      yield* put(fetchMessagesSucceeded({ fetchMessagesSucceeded: page, filterType, pinned: true }));
      pinnedRows = yield* select(pinnedSelector);
    }
  }
  const { pageNumber } = yield* select(dataSetSelector(filterType));
  const page =
    filterType === 'freeWord'
      ? parseSearchMessagesResponse(yield* call(searchMessages, pageNumber, keywords))
      : yield* fetchPage(filterType, false, pageNumber);
  yield* put(fetchMessagesSucceeded({ fetchMessagesSucceeded: page, filterType, pinned: false, reason }));
}

export function* fetchEachUserMessagesRequestedSaga({
  payload: { keywords, matchId },
}: ReturnType<typeof fetchEachUserMessagesRequested>) {
  const { pageNumber } = yield* select(eachUserSelector);
  const page = parseSearchMessagesResponse(yield* call(searchMessages, pageNumber, keywords, matchId));
  yield* put(fetchEachUserMessagesSucceeded({ fetchMessagesSucceeded: page }));
}

/** All pages, one after the other. */
export function* countKeywordRequestedSaga({ keywords }: ReturnType<typeof countKeywordRequested>) {
  for (let page = 1, isLast = keywords.length === 0; !isLast; page += 1) {
    const found = parseCountKeywordResponse(yield* call(countKeyword, page, keywords));
    yield* put(countKeywordSucceeded(keywords.join(','), found.counts));
    isLast = found.isLast;
  }
}

/** What got no answer may be done all the same, also later than anybody looked: the lists are fetched again. */
function* change(send: () => Promise<Reply>, isDone: () => Generator<unknown, boolean>) {
  try {
    yield* makeSure(
      function* () {
        return requireSuccess(yield* call(send));
      },
      function* () {
        return (yield* isDone()) || undefined;
      },
      { where: t('main.tab.Talk') },
    );
  } catch (error) {
    if (mayBeMade(error)) yield* put(updateNeedRefreshMatchingList());
    throw error;
  }
}

function* isPinned(roomId: string) {
  for (let page = 1, isLast = false; !isLast; page += 1) {
    const reply = yield* call(fetchMessages, 'messaging' as const, { page, filters: null, pinned: true });
    const { rows, sent, pageSize } = parseFetchMessagesResponse(reply);
    if (rows.some(({ match }) => match.room_id === roomId)) return true;
    isLast = sent === 0 || sent < pageSize;
  }
  return false;
}

export function* updatePinnedRequestedSaga({ payload }: ReturnType<typeof updatePinnedRequested>) {
  const { roomId, enabled } = payload;
  yield* change(
    () => updatePinned(roomId, enabled),
    function* () {
      return (yield* isPinned(roomId)) === enabled;
    },
  );
  yield* put(updatePinnedSucceeded(payload));
}

export function* readMessageRequestedSaga({ payload }: ReturnType<typeof readMessageRequested>) {
  requireSuccess(yield* call(readMessage, payload.roomId));
  yield* put(readMessageSucceeded(payload));
}

export function* unreadMessageCountRequestedSaga() {
  const { data } = yield* upToDate(ActionType.SetUnreadMessageCount, unreadMessageCount);
  yield* put(
    unreadMessageCountSucceeded({ unreadMessageCountSucceeded: requireRecord(UnreadMessageCount, data) }),
  );
}

export function* hideUserRequestSaga({ payload }: ReturnType<typeof hideUserRequested>) {
  const { targetUserIds } = payload;
  yield* change(
    () => hideUser(targetUserIds),
    function* () {
      return (yield* countHidden(targetUserIds)) === targetUserIds.length;
    },
  );
  yield* put(hideUserSucceeded(payload));
}

export function* messagesSaga() {
  yield* afterQuiet(
    quietMs,
    [ActionType.FetchMessagesRequested, ActionType.RefreshMessageList],
    fetchMessagesRequestedSaga,
    { failed: (error, { payload }) => fetchMessagesFailed({ error, filterType: payload.filterType }) },
  );
  yield* onLatest(ActionType.FetchEachUserMessagesRequested, fetchEachUserMessagesRequestedSaga, {
    failed: (error) => fetchEachUserMessagesFailed({ error }),
  });
  yield* onLatest(ActionType.CountKeywordRequested, countKeywordRequestedSaga, {
    failed: countKeywordFailed,
  });

  // The row has moved already: of two changes, the later one has to win at the service, too.
  yield* inTurn(ActionType.UpdatePinnedRequested, updatePinnedRequestedSaga, {
    key: ({ payload }) => payload.roomId,
    failed: (error, { payload }) => {
      tellFailure(error);
      return updatePinnedFailed({ ...payload, error });
    },
  });
  yield* onEvery(ActionType.HideUserRequested, hideUserRequestSaga, {
    failed: (error, { payload }) => {
      tellFailure(error);
      return hideUserFailed({ ...payload, error });
    },
  });
  yield* onEvery(ActionType.ReadMessageRequested, readMessageRequestedSaga, {
    failed: (error, { payload }) => readMessageFailed({ ...payload, error }),
  });
  yield* onEvery(ActionType.UpdateReadMatch, function* () {
    yield* call(readMatch);
  });
  // The count is fetched whether the reading worked or not.
  yield* onLatest(
    [ActionType.UnreadMessageCountRequested, ActionType.ReadMessageSucceeded, ActionType.ReadMessageFailed],
    unreadMessageCountRequestedSaga,
    { failed: (error) => unreadMessageCountFailed({ error }) },
  );
}

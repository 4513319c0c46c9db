import { call, put, select } from 'typed-redux-saga';

import { isUnclear, refusalOf } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  genreDetailReceived,
  genreDetailRequestFailed,
  refreshGenreDetail,
  tagOpenHistoriesFailed,
  tagOpenHistoriesSucceeded,
  type genreDetailRequested,
  type tagOpenHistoriesRequested,
} from './actions';
import { getParticipants, parsedGenreDetailResponse, postTagOpenHistories } from './api';
import { genreDetailSelector, pageNumberSelector } from './selectors';

type PageAction = ReturnType<typeof genreDetailRequested | typeof refreshGenreDetail>;

export function* GenreDetailRequestSaga({ genreId }: PageAction) {
  const page = yield* select(pageNumberSelector);
  yield* put(genreDetailReceived(parsedGenreDetailResponse(yield* call(getParticipants, genreId, page))));
}

export function* TabOpenHistoriesRequestSaga({
  targetUserId,
  targetGenreId,
}: ReturnType<typeof tagOpenHistoriesRequested>) {
  try {
    requireSuccess(yield* call(postTagOpenHistories, targetUserId, targetGenreId));
  } catch (error) {
    // The points may be spent all the same: the list then shows what the service holds, before anybody pays again.
    const { genreId } = yield* select(genreDetailSelector);
    if (isUnclear(error) && genreId === targetGenreId) yield* put(refreshGenreDetail(genreId));
    throw error;
  }
  yield* put(tagOpenHistoriesSucceeded(targetUserId, targetGenreId));
}

export function* GenreDetailSaga() {
  yield* onLatest([ActionType.GenreDetailRequested, ActionType.RefreshGenreDetail], GenreDetailRequestSaga, {
    failed: (error) => genreDetailRequestFailed(refusalOf(error)),
  });
  // It costs points: a second tap doesn't pay again.
  yield* onFirst(ActionType.TagOpenHistoriesRequested, TabOpenHistoriesRequestSaga, {
    key: ({ targetUserId, targetGenreId }) => `${targetUserId} ${targetGenreId}`,
    failed: (error, { targetUserId, targetGenreId }) => {
      tellFailure(error);
      return tagOpenHistoriesFailed(targetUserId, targetGenreId, refusalOf(error));
    },
  });
}

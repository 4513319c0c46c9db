import { call, put, select } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { provenBy } from '@/features/profileDetail/provenBy';
import { t } from '@/localization/translate';
import { upToDate } from '@/workflow/upToDate';
import { onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  genreDetailReceived,
  genreDetailRequestFailed,
  tagOpenHistoriesFailed,
  tagOpenHistoriesSucceeded,
  type genreDetailRequested,
  type refreshGenreDetail,
  type tagOpenHistoriesRequested,
} from './actions';
import { getParticipants, parsedGenreDetailResponse, postTagOpenHistories } from './api';
import { pageNumberSelector } from './selectors';

type PageAction = ReturnType<typeof genreDetailRequested | typeof refreshGenreDetail>;

export function* GenreDetailRequestSaga({ genreId }: PageAction) {
  const page = yield* select(pageNumberSelector);
  // Whoever was paid for would be locked again, and cost points once more.
  const reply = yield* upToDate(ActionType.TagOpenHistoriesSucceeded, () => getParticipants(genreId, page));
  yield* put(genreDetailReceived(parsedGenreDetailResponse(reply)));
}

export function* TabOpenHistoriesRequestSaga({
  targetUserId,
  targetGenreId,
}: ReturnType<typeof tagOpenHistoriesRequested>) {
  yield* makeSure<unknown>(
    function* () {
      return requireSuccess(yield* call(postTagOpenHistories, targetUserId, targetGenreId));
    },
    () =>
      provenBy(targetUserId, ({ genre = [] }) =>
        genre.some(({ id, opened }) => id === targetGenreId && opened),
      ),
    { costs: true, isOnce: true, where: t('unsure.where.Points') },
  );
  yield* put(tagOpenHistoriesSucceeded(targetUserId, targetGenreId));
}

export function* GenreDetailSaga() {
  yield* onLatest([ActionType.GenreDetailRequested, ActionType.RefreshGenreDetail], GenreDetailRequestSaga, {
    failed: (error) => genreDetailRequestFailed(refusalOf(error)),
  });
  // It costs points: a second tap doesn't pay again.
  yield* onFirst(ActionType.TagOpenHistoriesRequested, TabOpenHistoriesRequestSaga, {
    key: ({ targetUserId, targetGenreId }) => `${targetUserId} ${targetGenreId}`,
    failed: told((refusal, { targetUserId, targetGenreId }) =>
      tagOpenHistoriesFailed(targetUserId, targetGenreId, refusal),
    ),
  });
}

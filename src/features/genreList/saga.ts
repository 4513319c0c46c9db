import { call, put } from 'typed-redux-saga';

import { mayAnswerLater, refusalOf } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { mayBeMade, told } from '@/features/errorInterceptor/tellFailure';
import { askAgain } from '@/features/netInfo/askAgain';
import { t } from '@/localization/translate';
import { upToDate } from '@/workflow/upToDate';
import { onEvery, onLatest } from '@/workflow/watch';

import {
  ActionType,
  genreListReceived,
  genreListRequestFailed,
  joinGenreFailed,
  joinGenreSucceeded,
  leaveGenreFailed,
  leaveGenreSucceeded,
  refreshGenreList,
  type joinGenreRequested,
  type leaveGenreRequested,
} from './actions';
import { deleteGenre, getGenres, parseGenreResponse, postJoinGenre } from './api';

export function* GenreListRequestSaga() {
  const changes = [ActionType.JoinGenreSucceeded, ActionType.LeaveGenreSucceeded];
  yield* put(genreListReceived(parseGenreResponse(yield* upToDate(changes, getGenres))));
}

const RefreshGenreListSaga = () => askAgain(GenreListRequestSaga, mayAnswerLater);

/** Joins a genre, or leaves it. */
function* change(genreId: number, isJoin: boolean) {
  try {
    yield* makeSure<true>(
      function* () {
        return requireSuccess(yield* call(isJoin ? postJoinGenre : deleteGenre, genreId));
      },
      function* () {
        const { genre } = parseGenreResponse(yield* call(getGenres));
        return genre.some(({ id, registered }) => id === genreId && registered === isJoin) || undefined;
      },
      { isOnce: true, where: t('unsure.where.Tags') },
    );
  } catch (error) {
    // The member looks for themselves whether it was done.
    if (mayBeMade(error)) yield* put(refreshGenreList());
    throw error;
  }
}

export function* JoinGenreRequestSaga({ genreId }: ReturnType<typeof joinGenreRequested>) {
  yield* change(genreId, true);
  yield* put(joinGenreSucceeded(genreId));
}

export function* LeaveGenreRequestSaga({ genreId }: ReturnType<typeof leaveGenreRequested>) {
  yield* change(genreId, false);
  yield* put(leaveGenreSucceeded(genreId));
}

export function* GenreListSaga() {
  yield* onLatest(ActionType.GenreListRequested, GenreListRequestSaga, {
    failed: (error) => genreListRequestFailed(refusalOf(error)),
  });
  yield* onLatest(ActionType.RefreshGenreList, RefreshGenreListSaga);
  yield* onEvery(ActionType.JoinGenreRequested, JoinGenreRequestSaga, {
    failed: told(joinGenreFailed),
  });
  yield* onEvery(ActionType.LeaveGenreRequested, LeaveGenreRequestSaga, {
    failed: told(leaveGenreFailed),
  });
}

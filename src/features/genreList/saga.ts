import { call, put } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { onEvery, onLatest } from '@/workflow/watch';

import {
  ActionType,
  genreListReceived,
  genreListRequestFailed,
  joinGenreFailed,
  joinGenreSucceeded,
  leaveGenreFailed,
  leaveGenreSucceeded,
  type joinGenreRequested,
  type leaveGenreRequested,
} from './actions';
import { deleteGenre, getGenres, parseGenreResponse, postJoinGenre } from './api';

export function* GenreListRequestSaga() {
  yield* put(genreListReceived(parseGenreResponse(yield* call(getGenres))));
}

export function* JoinGenreRequestSaga({ genreId }: ReturnType<typeof joinGenreRequested>) {
  requireSuccess(yield* call(postJoinGenre, genreId));
  yield* put(joinGenreSucceeded(genreId));
}

export function* LeaveGenreRequestSaga({ genreId }: ReturnType<typeof leaveGenreRequested>) {
  requireSuccess(yield* call(deleteGenre, genreId));
  yield* put(leaveGenreSucceeded(genreId));
}

export function* GenreListSaga() {
  yield* onLatest(ActionType.GenreListRequested, GenreListRequestSaga, {
    failed: (error) => genreListRequestFailed(refusalOf(error)),
  });
  yield* onEvery(ActionType.JoinGenreRequested, JoinGenreRequestSaga, {
    failed: (error) => {
      tellFailure(error);
      return joinGenreFailed(refusalOf(error));
    },
  });
  yield* onEvery(ActionType.LeaveGenreRequested, LeaveGenreRequestSaga, {
    failed: (error) => {
      tellFailure(error);
      return leaveGenreFailed(refusalOf(error));
    },
  });
}

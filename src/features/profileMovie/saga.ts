import { call, put } from 'typed-redux-saga';

import { requireSuccess } from '@/api/reply';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { provenBy } from '@/features/profileDetail/provenBy';
import { updateProfileMovieGalleryParams } from '@/features/profileMovies/actions';
import { t } from '@/localization/translate';
import { onFirst } from '@/workflow/watch';

import {
  ActionType,
  requestProfileMovieFailed,
  requestProfileMovieSucceeded,
  type requestProfileMovieRequested,
} from './actions';
import { getProfileMovie } from './api';

export function* RequestProfileMovieRequestedSaga({
  viewType,
  id,
  ownerId,
  costs,
}: ReturnType<typeof requestProfileMovieRequested>) {
  yield* makeSure<unknown>(
    function* () {
      return requireSuccess(yield* call(getProfileMovie, viewType, id));
    },
    () => provenBy(ownerId, ({ movies }) => movies.some((movie) => movie.id === id && movie.viewable)),
    { costs, isOnce: true, where: t('unsure.where.Points') },
  );
  yield* put(requestProfileMovieSucceeded(id));
  yield* put(updateProfileMovieGalleryParams(id, { viewable: true, alreadyViewed: true }));
}

export function* ProfileMovieSaga() {
  // It costs points: a second tap doesn't pay again.
  yield* onFirst(ActionType.RequestProfileMovieRequested, RequestProfileMovieRequestedSaga, {
    key: ({ id }) => id,
    failed: told((_, { id }) => requestProfileMovieFailed(id)),
  });
}

import { call, put } from 'typed-redux-saga';

import { requireSuccess } from '@/api/reply';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { updateProfileMovieGalleryParams } from '@/features/profileMovies/actions';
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
}: ReturnType<typeof requestProfileMovieRequested>) {
  requireSuccess(yield* call(getProfileMovie, viewType, id));
  yield* put(requestProfileMovieSucceeded(id));
  if (viewType === 'gallery') {
    yield* put(updateProfileMovieGalleryParams(id, { viewable: true, alreadyViewed: true }));
  }
}

export function* ProfileMovieSaga() {
  // It costs points: a second tap doesn't pay again.
  yield* onFirst(ActionType.RequestProfileMovieRequested, RequestProfileMovieRequestedSaga, {
    key: ({ id }) => id,
    failed: (error, { id }) => {
      tellFailure(error);
      return requestProfileMovieFailed(id);
    },
  });
}

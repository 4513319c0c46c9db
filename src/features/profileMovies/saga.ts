import { put, select } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { ActionType as BlockActionType } from '@/features/block/actions';
import { upToDate } from '@/workflow/upToDate';
import { afterQuiet } from '@/workflow/watch';

import { ActionType, profileMovieGalleryFetchFailed, profileMovieGalleryFetchSucceeded } from './actions';
import { getProfileMovies, parsedProfileMovieGalleryResponse } from './api';
import { pageNumberSelector } from './selectors';

/** The result tabs appear together, each with its strip of the same gallery. */
const quietMs = 100;

export function* ProfileMovieGalleryFetchRequestedSaga() {
  const page = yield* select(pageNumberSelector);
  const reply = yield* upToDate(BlockActionType.OperateBlockSuccess, () => getProfileMovies(page));
  const { rows, sent, loadedPageIndex, loadedPageCount } = parsedProfileMovieGalleryResponse(reply);
  yield* put(profileMovieGalleryFetchSucceeded(rows, loadedPageIndex, loadedPageCount, sent));
}

export function* ProfileMovieGallerySaga() {
  yield* afterQuiet(
    quietMs,
    ActionType.ProfileMovieGalleryFetchRequested,
    ProfileMovieGalleryFetchRequestedSaga,
    { failed: (error) => profileMovieGalleryFetchFailed(refusalOf(error)) },
  );
}

/*
 * Gets one movie from the library or the camera, checks it, and dispatches its upload with the id
 * of the movie it replaces, if any. Failures of the picker are told to the member here, so callers
 * needn't wait for the promise.
 */
import { tellPickerFailure } from '@/components/imagePicker/imagePicker';
import { uploadProfileMovie } from '@/features/editProfile/actions';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import type { PickedMovie } from '@/platform/moviePicker/contract';
import { moviePicker } from '@/platform/moviePicker/moviePicker';
import { dispatch } from '@/store/instance';

import type { Target } from './useGuide';
import { forThisMember } from './useMedia';

/**
 * That is 188,743,680 bytes; a movie of exactly this size still passes.
 */
const largestMovie = 180 * 1024 * 1024;
const longestMovie = 10;

/** Lets the member choose or film a movie, and sends it to the place that was chosen before. */
export async function sendMovie(source: 'OpenPicker' | 'OpenCamera', { movieId }: Target, isRaw?: boolean) {
  // The handler is wrapped before the wait for the picker starts, not once the movie arrives.
  const send = forThisMember((movie: PickedMovie) => {
    // An unknown duration counts as 0, so such a movie is held back by its size alone.
    const { size, duration = 0 } = movie;
    if (size > largestMovie) return showAlert(t('profileMovie.fileSizeErrorAlert.Message'));
    if (duration > longestMovie) return showAlert(t('profileMovie.durationErrorAlert.Message'));
    const text = t('editUserProfile.darkIndicatorText.UploadingMovie');
    dispatch(uploadProfileMovie(movie, movieId, text, isRaw));
  });
  try {
    send(await moviePicker[source === 'OpenPicker' ? 'openLibrary' : 'openCamera']());
  } catch (error) {
    tellPickerFailure(source, error);
  }
}

import { tellPickerFailure } from '@/components/imagePicker/imagePicker';
import { requestFailed, setProcessingText, uploadProfileMovie } from '@/features/editProfile/actions';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import type { PickedMovie } from '@/platform/moviePicker/contract';
import { moviePicker } from '@/platform/moviePicker/moviePicker';
import { dispatch } from '@/store/instance';

import type { Target } from './useGuide';
import { forThisMember } from './useMedia';

const largestMovie = 180 * 1024 * 1024;
const longestMovie = 10;

async function send({ mime, size, duration = 0, read }: PickedMovie, { slot }: Target, isRaw?: boolean) {
  if (size > largestMovie) return showAlert(t('profileMovie.fileSizeErrorAlert.Message'));
  if (duration > longestMovie) return showAlert(t('profileMovie.durationErrorAlert.Message'));
  const text = t('editUserProfile.darkIndicatorText.UploadingMovie');
  const upload = forThisMember((data: string) =>
    dispatch(uploadProfileMovie(`data:${mime};base64,${data}`, slot, text, isRaw)),
  );
  // Reading takes its time, too.
  dispatch(setProcessingText(text));
  try {
    upload(await read());
  } catch {
    dispatch(requestFailed());
    showAlert(undefined, t('common.crash.Message'));
  }
}

/** Lets the member choose or film a movie, and sends it to the place that was chosen before. */
export async function sendMovie(source: 'OpenPicker' | 'OpenCamera', target: Target, isRaw?: boolean) {
  let movie: PickedMovie;
  try {
    movie = await moviePicker[source === 'OpenPicker' ? 'openLibrary' : 'openCamera']();
  } catch (error) {
    return tellPickerFailure(source, error);
  }
  await send(movie, target, isRaw);
}

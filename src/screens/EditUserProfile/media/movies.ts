/*
 * Builds the two sheets for movies: one for a movie that is there, one for where the next comes
 * from. They link up through the caller, whose onReplace gets the movie's id as a target and later
 * hands a target to openSourceSheet, which passes it to sendMovie. These are plain functions
 * without hooks, so they use the store instance's dispatch.
 */
import { deleteProfileMovie } from '@/features/editProfile/actions';
import { t } from '@/localization/translate';
import { dispatch } from '@/store/instance';

import { chooseAction } from './chooseAction';
import { sendMovie } from './sendMovie';
import type { Target } from './useGuide';

const text = (key: string) => t(`editUserProfile.appealMovie.actionSheet.${key}`);

export interface Movie {
  movie: { value: string; valueThumbnail: string };
}

interface MovieSheet {
  title: string;
  id: number;
  /**
   * Travels with the deletion; when left out, the movie is deleted as an ordinary one.
   */
  isRaw?: boolean;
  onPlay: () => void;
  onReplace: (target: Target) => void;
}

/** What can be done with a movie that there is. */
export const openMovieSheet = ({ title, id, isRaw, onPlay, onReplace }: MovieSheet) =>
  chooseAction(
    title,
    [
      { text: text('edit.Confirm'), run: onPlay },
      { text: text('edit.Edit'), run: () => onReplace({ movieId: id }) },
      {
        text: text('edit.Delete'),
        // Deletes straight away, without asking again.
        run: () =>
          dispatch(deleteProfileMovie(id, t('editUserProfile.darkIndicatorText.DeletingMovie'), isRaw)),
        isDestructive: true,
      },
    ],
    text('edit.Cancel'),
  );

/** Where the next movie comes from. What has to be unedited is filmed here and now. */
export const openSourceSheet = (target: Target, isRaw?: boolean) =>
  chooseAction(
    text('upload.Title'),
    [
      ...(isRaw
        ? []
        : [{ text: text('upload.FromLibrary'), run: () => void sendMovie('OpenPicker', target) }]),
      { text: text('upload.CaptureMovie'), run: () => void sendMovie('OpenCamera', target, isRaw) },
    ],
    text('upload.Cancel'),
  );

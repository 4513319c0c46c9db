import guideInEnglish from '@assets/images/profile_movie/upload_appeal_movie_modal_en.webp';
import guideInJapanese from '@assets/images/profile_movie/upload_appeal_movie_modal_ja.webp';
import guideInPortuguese from '@assets/images/profile_movie/upload_appeal_movie_modal_pt.webp';

import { deleteProfileMovie } from '@/features/editProfile/actions';
import { currentLocale } from '@/localization/currentLocale';
import { t } from '@/localization/translate';
import { dispatch } from '@/store/instance';

import { chooseAction } from './chooseAction';
import { sendMovie } from './sendMovie';
import type { Target } from './useGuide';

const guides: Record<string, number> = { ja: guideInJapanese, pt: guideInPortuguese };
/** Its words are in the phone's language, not in that of the client. */
export const movieGuide = () => guides[currentLocale()] ?? guideInEnglish;

const text = (key: string) => t(`editUserProfile.appealMovie.actionSheet.${key}`);

export interface Movie {
  movie: { value: string; valueThumbnail: string };
}

interface MovieSheet {
  title: string;
  id: number;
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

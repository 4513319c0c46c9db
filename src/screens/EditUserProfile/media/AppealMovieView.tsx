/*
 * Shows the member's movies as tiles, after a tile for adding one, with a link to an explanation
 * below. Adding and replacing both run through pickFor from useGuide, which ends in the sheet for
 * choosing a source. A press on a movie opens a sheet from which it can be played or replaced. The
 * guide and the player are each mounted once, and their hooks supply the props that drive them.
 */
import { shownMovies } from '@/features/editProfile/movies';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { appealMovieHelpSource } from '@/localization/localizedImages';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { MovieViewModal } from '@/widgets/MovieView/MovieView';

import { TestId } from '../testId';
import { LearnModalView } from './LearnModalView';
import { openMovieSheet, openSourceSheet } from './movies';
import { StyledMediaSection } from './styles';
import { AddTile, Heading, Learn, MediaTile, Tiles } from './Tiles';
import { useGuide } from './useGuide';
import { onceKnown } from './useMedia';
import { usePlayer } from './usePlayer';

/** As many as a member may have. */
const MaxTimesUploadAppealMovie = 10;

/**
 * Keys are given relative to this section's part of the translations.
 */
const text = (key: string) => t(`editUserProfile.appealMovie.${key}`);

/** Short movies in which the member presents herself. */
export function AppealMovieView() {
  const movies = useAppSelector(myProfileSelector)?.movies;
  // The target tells a new movie from a replacement: the add tile passes an empty one, while the
  // movie's sheet gets pickFor itself and supplies the target.
  const { read, pickFor, guide } = useGuide((target) => openSourceSheet(target));
  const { play, player } = usePlayer();
  // The limit is held against the movies shown here: with nine the add tile is still there, with
  // ten it is gone.
  const shown = shownMovies(movies);
  return (
    <StyledMediaSection>
      <Heading title={text('Title')} caption={text('Caption')} />
      <Tiles>
        {shown.length < MaxTimesUploadAppealMovie && (
          <AddTile
            testID={TestId.AddAppealMovie}
            name={text('actionSheet.upload.Title')}
            onPress={() => onceKnown(() => pickFor({}))}
          />
        )}
        {shown.map((movie, index) => {
          // Without a thumbnail the tile gets no source at all, rather than one with an empty uri.
          const { valueThumbnail: uri } = movie.movie;
          return (
            <MediaTile
              key={movie.id}
              name={`${t('profileDetail.media.Movie')} ${index + 1}`}
              source={uri ? { uri } : undefined}
              status={movie.approvableStatus}
              onPress={() =>
                onceKnown(() =>
                  openMovieSheet({
                    title: text('actionSheet.edit.Title'),
                    id: movie.id,
                    // Hands this movie to the player, whose modal stands once below the tiles.
                    onPlay: () => play(movie),
                    onReplace: pickFor,
                  }),
                )
              }
            />
          );
        })}
      </Tiles>
      <Learn text={text('Learn')} onPress={read} />
      <LearnModalView {...guide} name={text('Learn')} picture={appealMovieHelpSource} />
      <MovieViewModal {...player} />
    </StyledMediaSection>
  );
}

/*
 * Plays one movie at a time from a list frozen at mount, with `place` as the index of the one on
 * screen. An arrow or the end of a movie records a wanted index and dispatches a request, after an
 * offer if the movie may not be watched yet. The index itself moves during a later render, once
 * the wanted movie may be watched. The frozen list settles the order, the live gallery in the
 * store settles the right to watch.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Spinner } from '@/components/Spinner/Spinner';
import { Video } from '@/components/Video/Video';
import { isCallingSelector } from '@/features/calls/selectors';
import { visibleSelector as isFormVisibleSelector } from '@/features/lookAtMe/selectors';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { requestProfileMovieRequested } from '@/features/profileMovie/actions';
import { profileMovieSelector } from '@/features/profileMovie/selectors';
import type { ProfileMovieGalleryRecord } from '@/features/profileMovies/records';
import { profileMoviesSelector } from '@/features/profileMovies/selectors';
import { t } from '@/localization/translate';
import type { ScreenProps } from '@/routes/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import { theme, unit } from '@/theme/theme';
import { joined } from '@/workflow/pages';
import { FreeMoviesBanner } from '@/widgets/MovieView/FreeMoviesBanner';
import { offerMovie } from '@/widgets/MovieView/offerMovie';
import { mayWatch } from '@/widgets/ProfileMovies/mayWatch';

import { Arrow } from './Arrow';
import { Footer } from './Footer';
import { Owner } from './Owner';

export const MovieViewOptions = { headerShown: false };

const styles = StyleSheet.create({
  wrapper: { flex: 1, backgroundColor: theme.colors.black.hex },
  banner: { position: 'absolute', right: 10 * unit, bottom: 60 * unit, left: 10 * unit },
});

/** Plays the gallery's movies, one after the other, from the one that was chosen. */
export function MovieView({ route }: ScreenProps<'MovieView'>) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { top } = useSafeAreaInsets();
  const me = useAppSelector(myProfileSelector);
  const request = useAppSelector(profileMovieSelector);
  const gallery = joined(useAppSelector(profileMoviesSelector));
  // A gallery that begins anew meanwhile takes no movie from under the member's eyes.
  const [movies] = useState(() => joined(profileMoviesSelector(getState())));
  // Is -1 when no movie carries the route's id; movies[-1] is then undefined and the screen stays
  // an empty wrapper.
  const [place, setPlace] = useState(() => movies.findIndex(({ id }) => id === route.params.id));
  /** Where the member goes on once the movie there is paid for. */
  const [wanted, setWanted] = useState<number>();
  const [isAsking, setAsking] = useState(false);
  // A movie that ended unseen would ask for points in the middle of a word.
  const isCovered = useAppSelector((state) => isFormVisibleSelector(state) || isCallingSelector(state));

  const movie = movies[place];
  const wantedId = wanted === undefined ? undefined : movies[wanted]?.id;
  // Asks the live record with the same id first and falls back to the frozen one when the gallery
  // no longer holds it.
  const mayWatchNow = (one: ProfileMovieGalleryRecord) =>
    mayWatch(gallery.find(({ id }) => id === one.id) ?? one, me);
  // State is set while rendering, so React renders again before a child is drawn with the old
  // index. Clearing `wanted` in the same pass makes the condition false next time; otherwise the
  // renders would loop.
  if (wanted !== undefined && movies[wanted] && mayWatchNow(movies[wanted])) {
    setPlace(wanted);
    setWanted(undefined);
  }
  const isPaying = request.isRequesting && wantedId !== undefined && request.id === wantedId;
  // One that wasn't paid for is no longer waited for, or it would open by itself once it was bought elsewhere.
  if (wantedId !== undefined && request.id === wantedId && request.succeeded === false) setWanted(undefined);

  // At place 0 a step of -1 looks up movies[-1], finds undefined and does nothing; the end of the
  // last movie stops here in the same way. An open offer or a running payment blocks a step too,
  // so two can't overlap.
  const step = (by: 1 | -1) => {
    const target = movies[place + by];
    if (!target || isAsking || isPaying) return;
    const watch = (costs: boolean) => {
      setWanted(place + by);
      dispatch(requestProfileMovieRequested('gallery', target.id, target.profile.userId, costs));
    };
    // The next render moves on at once here, without waiting for the reply, since the right to
    // watch is already there.
    if (mayWatchNow(target)) return watch(false);
    // Pauses the video and blocks further steps until the offer is closed or submitted.
    setAsking(true);
    offerMovie({
      title: by === 1 ? 'NextTitle' : 'PrevTitle',
      hasPlans: false,
      onClose: () => setAsking(false),
      onSubmit: () => {
        setAsking(false);
        watch(true);
      },
    });
  };

  if (!movie) return <View style={styles.wrapper} />;
  // The player is keyed by movie, so each step mounts a new one. The footer is keyed by owner and
  // keeps its state between two movies of the same member.
  return (
    <View style={styles.wrapper}>
      <Video
        key={movie.id}
        uri={movie.movie.wasAccepted}
        poster={movie.movie.wasAcceptedThumbnail}
        name={t('profileDetail.media.Movie')}
        paused={!isFocused || isAsking || isCovered}
        onEnd={() => step(1)}
        style={StyleSheet.absoluteFill}
      />
      {place > 0 && <Arrow direction="previous" onPress={() => step(-1)} />}
      {place < movies.length - 1 && <Arrow direction="next" onPress={() => step(1)} />}
      {isPaying && <Spinner size="large" color={theme.colors.white.hex} style={StyleSheet.absoluteFill} />}
      <View style={styles.banner} pointerEvents="box-none">
        <FreeMoviesBanner canWatchMoviesForFree={movie.canWatchMoviesForFree} />
      </View>
      <Footer key={movie.profile.userId} movie={movie} />
      <Owner profile={movie.profile} top={top} />
    </View>
  );
}

import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { EmptyStrip } from '@/components/EmptyView/EmptyStrip';
import { List } from '@/components/List/List';
import { useRoom } from '@/components/List/steady';
import { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { requestProfileMovieRequested } from '@/features/profileMovie/actions';
import { profileMovieSelector } from '@/features/profileMovie/selectors';
import { profileMovieGalleryFetchRequested } from '@/features/profileMovies/actions';
import type { ProfileMovieGalleryRecord } from '@/features/profileMovies/records';
import {
  failedSelector,
  isFinishedPagingSelector,
  profileMoviesSelector,
  requestingSelector,
} from '@/features/profileMovies/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { unit } from '@/theme/theme';
import { joined } from '@/workflow/pages';
import { offerMovie } from '@/widgets/MovieView/offerMovie';
import { premiumMemberSelector } from '@/widgets/StackHeader/premiumLook';
import { stripLayout } from '@/widgets/UserProfile/layout';

import { mayWatch } from './mayWatch';
import { itemSize, ProfileMovieItem } from './ProfileMovieItem';
import { StripTitle } from './StripTitle';

const styles = StyleSheet.create({
  strip: { ...stripLayout.strip, height: itemSize.height },
});

const skeleton = (
  <SkeletonPlaceholder>
    <SkeletonPlaceholder.Item flexDirection="row" marginLeft={stripLayout.content.paddingHorizontal}>
      {[1, 2, 3, 4].map((item) => (
        <SkeletonPlaceholder.Item key={item} {...itemSize} marginRight={3 * unit} borderRadius={4 * unit} />
      ))}
    </SkeletonPlaceholder.Item>
  </SkeletonPlaceholder>
);

const keyOf = ({ id }: ProfileMovieGalleryRecord) => String(id);

/** Members' movies in a row, above the list of the members themselves. */
export function ProfileMoviesView() {
  const dispatch = useAppDispatch();
  const me = useAppSelector(myProfileSelector);
  const movies = joined(useAppSelector(profileMoviesSelector));
  const isRequesting = useAppSelector(requestingSelector);
  const isFinished = useAppSelector(isFinishedPagingSelector);
  const hasFailed = useAppSelector(failedSelector);
  /** The movie that the member has just paid for here. */
  const paid = useRef<number>(undefined);
  const isFocused = useIsFocused();
  const request = useAppSelector(profileMovieSelector);
  const hasFailedToPay = request.succeeded === false ? request.id : undefined;
  useEffect(() => {
    if (!isFocused || hasFailedToPay === paid.current) paid.current = undefined;
  }, [isFocused, hasFailedToPay]);

  const next = () => {
    if (!isRequesting && !isFinished) dispatch(profileMovieGalleryFetchRequested());
  };
  const begin = useEffectEvent(() => movies.length === 0 && next());
  // At each visit, until there are some.
  useEffect(() => {
    if (isFocused) begin();
  }, [isFocused]);

  useEffect(() => {
    const movie = movies.find(({ id }) => id === paid.current);
    if (!movie?.viewable) return;
    paid.current = undefined;
    navigateTo(RouteName.MovieView, { id: movie.id });
  }, [movies]);

  const watch = (movie: ProfileMovieGalleryRecord) => {
    const request = (costs: boolean) =>
      dispatch(requestProfileMovieRequested('gallery', movie.id, movie.profile.userId, costs));
    if (mayWatch(movie, me)) {
      request(false);
      navigateTo(RouteName.MovieView, { id: movie.id });
    } else {
      offerMovie({
        onSubmit: () => {
          paid.current = movie.id;
          request(true);
        },
      });
    }
  };

  const isEmpty = movies.length === 0 && !isRequesting && (isFinished || hasFailed);
  // What couldn't be had keeps its room: the next visit asks again.
  const hasRoom = useRoom(!isEmpty || hasFailed);
  const isOnPremiumGround = useAppSelector(premiumMemberSelector);
  if (!hasRoom) return null;
  return (
    <View>
      <StripTitle of="movie" />
      <View style={styles.strip}>
        {isEmpty ? (
          <EmptyStrip
            text={t(`emptyView.${hasFailed ? 'failed' : 'movies'}.Title`)}
            isOnPremiumGround={isOnPremiumGround}
          />
        ) : movies.length === 0 ? (
          skeleton
        ) : (
          <List
            horizontal
            data={movies}
            keyExtractor={keyOf}
            renderItem={({ item }) => <ProfileMovieItem item={item} onPress={watch} />}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={stripLayout.content}
            onEndReached={next}
          />
        )}
      </View>
      <StripTitle of="list" />
    </View>
  );
}

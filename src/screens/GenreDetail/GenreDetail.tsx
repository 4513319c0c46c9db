/*
 * Shows the members of one genre in a two-column grid, with a floating button to join or leave it.
 * The genre's id and name, a first registered flag and the points setting arrive as route
 * parameters; the members come from the store. Opening the screen requests the first members and
 * leaving it resets them, so the `genreDetail` state serves one open genre at a time. Joining and
 * leaving go through the `genreList` feature, whose answer then takes precedence over the route's
 * flag.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';

import nobody from '@assets/icons/empty_view/block_list.webp';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { FloatingPill } from '@/components/FloatingPill/FloatingPill';
import { genreDetailRequested, refreshGenreDetail, resetGenreDetail } from '@/features/genreDetail/actions';
import type { Participant } from '@/features/genreDetail/records';
import { genreDetailSelector } from '@/features/genreDetail/selectors';
import { joinGenreRequested, leaveGenreRequested } from '@/features/genreList/actions';
import {
  joinRequestingSelector,
  leaveRequestingSelector,
  registeredSelector,
} from '@/features/genreList/selectors';
import { t } from '@/localization/translate';
import type { ScreenProps } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { unit } from '@/theme/theme';
import { PagedList } from '@/widgets/PagedList/PagedList';
import { SearchResultMarginHorizontal } from '@/widgets/UserProfile/layout';
import { UserGridSkeleton, UserProfile } from '@/widgets/UserProfile/UserProfile';

const styles = StyleSheet.create({
  // The button lies over the end.
  content: { paddingHorizontal: SearchResultMarginHorizontal, paddingBottom: 36 * unit },
});

/**
 * Each row wraps a profile, so the id has to be fetched one level down. It becomes a string
 * because list keys are strings.
 */
const keyExtractor = ({ profile }: Participant) => String(profile.userId);
const hiddenAges = ({ profile }: Participant) => profile.blacklistAges;

/** Everybody who shows a genre on their profile, and the way to join them. */
export function GenreDetail({ route }: ScreenProps<'GenreDetail'>) {
  const { id, name, registered, needPoints } = route.params;
  const dispatch = useAppDispatch();
  const members = useAppSelector(genreDetailSelector);
  // One flag for either direction, since joining and leaving share the same indicator.
  const isChanging = useAppSelector(
    (state) => joinRequestingSelector(state) || leaveRequestingSelector(state),
  );
  // The route's flag is a snapshot from navigation and fills in just while the store has no
  // answer. `??` matters here: if the store says false and the route said true, the result is
  // false, whereas `||` would keep showing the genre as joined.
  const isRegistered = useAppSelector(registeredSelector(id)) ?? registered;
  // When `id` changes, React runs the old cleanup before the new effect, so the reset comes before
  // the request for the next genre and its members don't mix with the former ones.
  useEffect(() => {
    dispatch(genreDetailRequested(id));
    return () => void dispatch(resetGenreDetail());
  }, [dispatch, id]);

  // Keeps its identity until the genre or `needPoints` changes, so other renders, such as those
  // around a join, don't hand the list a new function. A value from outside the row that is used
  // in here has to be listed below as well.
  const renderItem = useCallback(
    ({ item: { profile, annualIncome } }: { item: Participant }) => (
      <UserProfile
        userId={profile.userId}
        name={profile.name}
        isOnline={profile.isOnline}
        age={profile.age}
        city={profile.city}
        isYellowcard={profile.isYellowcard}
        imageUrl={profile.profileImageUrl ? { uri: profile.profileImageUrl } : null}
        profileImagePlaceholderGender={profile.gender}
        bottomText={profile.comment}
        annualIncome={annualIncome}
        opened={profile.opened}
        needPoints={needPoints}
        genreId={id}
        genreName={name}
        parentRouteName={RouteName.GenreDetail}
        searchResultsReducerKey="genre"
        numColumns={2}
      />
    ),
    [id, name, needPoints],
  );
  // `numColumns` is given to the list and to each `UserProfile`; change the two together. On the
  // pill, `isRegistered` picks the text, the done look and the action, so a pill that reads as
  // joined sends the leave request.
  return (
    <>
      <PagedList
        rows={members.participantList}
        paging={members}
        onNextPage={() => dispatch(genreDetailRequested(id))}
        onRefresh={() => dispatch(refreshGenreDetail(id))}
        hiddenAges={hiddenAges}
        numColumns={2}
        keyExtractor={keyExtractor}
        renderItem={renderItem}
        contentContainerStyle={styles.content}
        skeleton={<UserGridSkeleton />}
        empty={{ imageSource: nobody, title: t('emptyView.genre.Title') }}
      />
      <FloatingPill
        text={t(isRegistered ? 'genreDetail.joinedGenre' : 'genreDetail.joinGenre')}
        isDone={isRegistered}
        onPress={() => dispatch(isRegistered ? leaveGenreRequested(id) : joinGenreRequested(id))}
      />
      <DarkIndicator loading={isChanging} />
    </>
  );
}

/**
 * Takes the title from the route, so the header has the genre's name before any member has loaded.
 */
export const GenreDetailOptions = ({ route }: ScreenProps<'GenreDetail'>): NativeStackNavigationOptions => ({
  title: route.params.name,
});

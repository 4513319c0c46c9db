/*
 * Fetches the running lives whenever the screen comes into focus and shows them as a horizontal
 * row. The list from the store is filtered by the viewer's age, and the result decides between the
 * casts, a short text and a skeleton. Pressing a cast opens the live, or the age prompt if the
 * viewer's age isn't confirmed. The prompt is rendered beside the strip, so it doesn't depend on
 * the strip being there.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Gender } from '@/api/gender';
import { EmptyStrip } from '@/components/EmptyView/EmptyStrip';
import { List } from '@/components/List/List';
import { useRoom } from '@/components/List/steady';
import { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
import type { LiveCast } from '@/features/live/records';
import { fetchLiveCastsRequested } from '@/features/liveList/actions';
import { liveListSelector } from '@/features/liveList/selectors';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { hadLivesSelector } from '@/features/searchResult/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { unit } from '@/theme/theme';
import { useLiveAgePrompt } from '@/widgets/LiveEntry/useLiveAgePrompt';
import { premiumMemberSelector } from '@/widgets/StackHeader/premiumLook';
import { stripLayout } from '@/widgets/UserProfile/layout';

import { itemSize, ProfileMovieGalleryItem, ringSide } from './ProfileMovieGalleryItem';

/**
 * The height is fixed to that of an item, so skeleton, text and casts take the same space and the
 * members below don't jump.
 */
const styles = StyleSheet.create({
  strip: { ...stripLayout.strip, height: itemSize.height, marginVertical: 4 * unit },
});

/**
 * Mirrors the measures of the real items: a ring of 40 units in an item of 46 gets a margin of 3
 * on either side, and the row starts at the list's own padding. The circles therefore lie where
 * the casts will appear.
 */
const skeleton = (
  <SkeletonPlaceholder>
    <SkeletonPlaceholder.Item flexDirection="row" marginLeft={stripLayout.content.paddingHorizontal}>
      {[1, 2, 3, 4].map((item) => (
        <SkeletonPlaceholder.Item
          key={item}
          width={ringSide}
          height={ringSide}
          marginHorizontal={(itemSize.width - ringSide) / 2}
          borderRadius={ringSide / 2}
        />
      ))}
    </SkeletonPlaceholder.Item>
  </SkeletonPlaceholder>
);

const keyOf = ({ uniqueKey }: LiveCast) => uniqueKey;

/** Who is live now, in a row above the members; nothing while nobody is. */
export function ProfileMovieGallery() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const age = useAppSelector((state) => myProfileSelector(state)?.age);
  const { liveCasts, hasFetched, failed } = useAppSelector(liveListSelector);
  // A viewer of 30 doesn't see a caster whose list contains 30. While the viewer's age is unknown,
  // or if a caster has no list, nothing is held back.
  const casts = liveCasts.filter(({ profile }) => age === undefined || !profile.blacklistAges?.includes(age));
  const { isAgeConfirmed, askForAge, agePrompt } = useLiveAgePrompt();
  useEffect(() => {
    // Runs again each time focus returns, since lives begin and end while another screen is in
    // front. Losing focus reruns the effect without a request.
    if (isFocused) dispatch(fetchLiveCastsRequested());
  }, [dispatch, isFocused]);

  const open = ({ uniqueKey, profile: { userId, name, profAddress, age: casterAge } }: LiveCast) => {
    // The press ends here with the prompt; the live isn't opened by itself after the age is
    // confirmed.
    if (!isAgeConfirmed) return askForAge();
    return navigateTo(RouteName.Live, {
      userId,
      userName: name,
      city: profAddress,
      age: casterAge,
      uniqueKey,
    });
  };

  // A failure ends the wait too, or the skeleton would stay for good. If both flags are set, the
  // text is the one for an empty list, not the one for a failure.
  const isAnswered = hasFetched || failed;
  // Guesses from the search result whether there will be lives; as long as that says nothing, they
  // are expected.
  const areExpected = useAppSelector(hadLivesSelector) ?? true;
  // Before the answer the guess decides, after it the number of casts left by the filter. The
  // strip below also handles room without casts: it then shows the text.
  const hasRoom = useRoom(isAnswered ? casts.length > 0 : areExpected);
  const isOnPremiumGround = useAppSelector(premiumMemberSelector);
  return (
    <>
      {hasRoom && (
        <View style={styles.strip}>
          {casts.length > 0 ? (
            <List
              horizontal
              data={casts}
              keyExtractor={keyOf}
              renderItem={({ item }) => (
                <ProfileMovieGalleryItem
                  userId={item.profile.userId}
                  age={item.profile.age}
                  city={item.profile.profAddress}
                  profileImage={item.profile.profileImage}
                  gender={Gender.Woman}
                  onPress={() => open(item)}
                />
              )}
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={stripLayout.content}
            />
          ) : isAnswered ? (
            <EmptyStrip
              text={t(`emptyView.${hasFetched ? 'liveList' : 'failed'}.Title`)}
              isOnPremiumGround={isOnPremiumGround}
            />
          ) : (
            skeleton
          )}
        </View>
      )}
      {/* Stays when the live ends that it was asked for. */}
      {agePrompt}
    </>
  );
}

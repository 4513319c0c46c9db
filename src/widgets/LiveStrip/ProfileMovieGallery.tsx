import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Gender } from '@/api/gender';
import { List } from '@/components/List/List';
import { useFromTop } from '@/components/List/listTop';
import type { LiveCast } from '@/features/live/records';
import { fetchLiveCastsRequested } from '@/features/liveList/actions';
import { liveCastsSelector } from '@/features/liveList/selectors';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { unit } from '@/theme/theme';
import { useLiveAgePrompt } from '@/widgets/LiveEntry/useLiveAgePrompt';
import { stripLayout } from '@/widgets/UserProfile/layout';

import { itemSize, ProfileMovieGalleryItem } from './ProfileMovieGalleryItem';

const styles = StyleSheet.create({
  strip: { ...stripLayout.strip, height: itemSize.height, marginVertical: 4 * unit },
});

const keyOf = ({ uniqueKey }: LiveCast) => uniqueKey;

/** Who is live now, in a row above the members; nothing while nobody is. */
export function ProfileMovieGallery() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const age = useAppSelector((state) => myProfileSelector(state)?.age);
  const casts = useAppSelector(liveCastsSelector).filter(
    ({ profile }) => age === undefined || !profile.blacklistAges?.includes(age),
  );
  const { isAgeConfirmed, askForAge, agePrompt } = useLiveAgePrompt();
  useEffect(() => {
    if (isFocused) dispatch(fetchLiveCastsRequested());
  }, [dispatch, isFocused]);

  const open = ({ uniqueKey, profile: { userId, name, profAddress, age: casterAge } }: LiveCast) => {
    if (!isAgeConfirmed) return askForAge();
    return navigateTo(RouteName.Live, {
      userId,
      userName: name,
      city: profAddress,
      age: casterAge,
      uniqueKey,
    });
  };

  const isThere = useFromTop(casts.length > 0);
  return (
    <>
      {isThere && (
        <View style={styles.strip}>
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
        </View>
      )}
      {/* Stays when the live ends that it was asked for. */}
      {agePrompt}
    </>
  );
}

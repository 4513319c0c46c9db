import { StyleSheet, View } from 'react-native';

import { Gender } from '@/api/gender';
import { CountryCode } from '@/api/servers';
import { MenuButton, type MenuAction } from '@/components/MenuButton/MenuButton';
import { followLiveCastRequest, unfollowLiveCastRequest } from '@/features/liveCastNotify/actions';
import { mainPhotoOf } from '@/features/profileDetail/photos';
import type { Profile } from '@/features/profileDetail/records';
import {
  profileErrorSelector,
  profileSelector,
  requestingSelector,
} from '@/features/profileDetail/selectors';
import { TestId } from '@/features/profileDetail/testId';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import type { ProfileDetailParams } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { useBlockMenu } from '@/widgets/Block/useBlockMenu';
import { useFavoriteEntry } from '@/widgets/Favorites/useFavoriteEntry';
import { useUserCountry } from '@/widgets/hooks/useUserCountry';
import { stayHere } from '@/widgets/ProfileFooter/stayHere';

import { uriOf } from './strip';

const styles = StyleSheet.create({
  ground: { borderRadius: 22, backgroundColor: theme.colors.strongBlack.rgba(0.45) },
  dot: { backgroundColor: theme.colors.white.hex },
});

const nothing = () => undefined;

/** The entries that lead to screens of their own. Without a profile, they take along what the list knew. */
function waysFrom(params: ProfileDetailParams, profile: Partial<Profile>) {
  const { userId, searchResultsReducerKey } = params;
  const { name, age, city, gender } = profile.userId === undefined ? params : profile;
  const profileImageUrl = mainPhotoOf(profile)?.imageUrl.uri ?? uriOf(params.imageUrl);
  return {
    report: {
      name: t('menuList.ReportViolation'),
      onPress: () =>
        navigateTo(RouteName.Violations, { userId, searchResultsReducerKey, name, profileImageUrl, gender }),
    },
    memo: {
      name: t('menuList.Memo'),
      onPress: () => navigateTo(RouteName.Memo, { userId, profileImageUrl, name, age, city }),
    },
  };
}

/** Women go live, outside Indonesia. */
function useFollowEntry(userId: number, { gender, isFollowing }: Partial<Profile>): MenuAction[] {
  const dispatch = useAppDispatch();
  const isOffered = useUserCountry() !== CountryCode.ID && gender === Gender.Woman;
  if (!isOffered) return [];
  return [
    isFollowing
      ? { name: t('menuList.UnfollowLiveCast'), onPress: () => dispatch(unfollowLiveCastRequest(userId)) }
      : { name: t('menuList.FollowLiveCast'), onPress: () => dispatch(followLiveCastRequest(userId)) },
  ];
}

/** Three dots over the photo: what else can be done about a member. */
export function HeaderMenuButton({ params }: { params: ProfileDetailParams }) {
  const profile = useAppSelector(profileSelector(params.userId));
  const isRequesting = useAppSelector(requestingSelector(params.userId));
  const hasFailed = useAppSelector((state) => profileErrorSelector(params.userId)(state) !== undefined);
  const favorite = useFavoriteEntry(params.userId, t('favoriteFolder.Select'));
  const blocking = useBlockMenu(params.userId);
  const following = useFollowEntry(params.userId, profile ?? {});
  const { report, memo } = waysFrom(params, profile ?? {});
  return (
    <View style={styles.ground}>
      <MenuButton
        actions={[
          ...following,
          favorite.entry,
          report,
          ...blocking,
          memo,
          { name: t('menuList.Cancel'), onPress: nothing },
        ]}
        openMainMenu={stayHere}
        disabled={profile?.userId === undefined && (isRequesting || !hasFailed)}
        style={styles.dot}
        testID={TestId.MenuButton}
      />
      {favorite.dialog}
    </View>
  );
}

import { StyleSheet, View } from 'react-native';

import { MenuButton, type MenuAction } from '@/components/MenuButton/MenuButton';
import { mainPhotoOf } from '@/features/profileDetail/photos';
import type { Profile } from '@/features/profileDetail/records';
import { profileSelector, requestingSelector } from '@/features/profileDetail/selectors';
import { TestId } from '@/features/profileDetail/testId';
import { t } from '@/localization/translate';
import { isKnownRoute } from '@/routes/knownRoutes';
import { navigateTo } from '@/routes/navigateTo';
import type { ProfileDetailParams } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';

const styles = StyleSheet.create({
  ground: { borderRadius: 22, backgroundColor: theme.colors.strongBlack.rgba(0.45) },
  dot: { backgroundColor: theme.colors.white.hex },
});

const nothing = () => undefined;

/** What can be done about a member, in the menu's order. */
function entriesOf(params: ProfileDetailParams, profile: Partial<Profile> = {}): MenuAction[] {
  const { userId, searchResultsReducerKey } = params;
  const { name, age, city, gender } = profile;
  const profileImageUrl = mainPhotoOf(profile)?.imageUrl.uri;
  const entry = (key: string, route: RouteName, open: () => void) =>
    isKnownRoute(route) ? [{ name: t(`menuList.${key}`), onPress: open }] : [];
  return [
    ...entry('ReportViolation', RouteName.Violations, () =>
      navigateTo(RouteName.Violations, { userId, searchResultsReducerKey, name, profileImageUrl, gender }),
    ),
    ...entry('Memo', RouteName.Memo, () =>
      navigateTo(RouteName.Memo, { userId, profileImageUrl, name, age, city }),
    ),
  ];
}

/** Three dots over the photo; not there while there is nothing to choose. */
export function HeaderMenuButton({ params }: { params: ProfileDetailParams }) {
  const profile = useAppSelector(profileSelector(params.userId));
  const isRequesting = useAppSelector(requestingSelector(params.userId));
  const entries = entriesOf(params, profile);
  if (entries.length === 0) return null;
  return (
    <View style={styles.ground}>
      <MenuButton
        actions={[...entries, { name: t('menuList.Cancel'), onPress: nothing }]}
        disabled={isRequesting}
        style={styles.dot}
        testID={TestId.MenuButton}
      />
    </View>
  );
}

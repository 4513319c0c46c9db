import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MenuButton, type MenuAction } from '@/components/MenuButton/MenuButton';
import { operateFavoriteRequested, Operator } from '@/features/favorite/actions';
import { favoriteFolderListRequest } from '@/features/favoriteFolder/actions';
import { mainPhotoOf } from '@/features/profileDetail/photos';
import type { Profile } from '@/features/profileDetail/records';
import { profileSelector } from '@/features/profileDetail/selectors';
import { TestId } from '@/features/profileDetail/testId';
import { t } from '@/localization/translate';
import { isKnownRoute } from '@/routes/knownRoutes';
import { navigateTo } from '@/routes/navigateTo';
import type { ProfileDetailParams } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import {
  FavoriteFolderDialog,
  FavoriteFolderDialogVisibleType,
} from '@/widgets/Favorites/FavoriteFolderDialog';
import { showFavoriteFolderActionSheet } from '@/widgets/Favorites/showFavoriteFolderActionSheet';

const { Hidden, Create } = FavoriteFolderDialogVisibleType;

const styles = StyleSheet.create({
  ground: { borderRadius: 22, backgroundColor: theme.colors.strongBlack.rgba(0.45) },
  dot: { backgroundColor: theme.colors.white.hex },
});

const nothing = () => undefined;

/** The entries that lead to screens of their own; each is there as soon as its screen is. */
function waysFrom(
  { userId, searchResultsReducerKey }: ProfileDetailParams,
  profile: Partial<Profile>,
): MenuAction[] {
  const { name, age, city, gender } = profile;
  const profileImageUrl = mainPhotoOf(profile)?.imageUrl.uri;
  const way = (key: string, route: RouteName, onPress: () => void) =>
    isKnownRoute(route) ? [{ name: t(`menuList.${key}`), onPress }] : [];
  return [
    ...way('ReportViolation', RouteName.Violations, () =>
      navigateTo(RouteName.Violations, { userId, searchResultsReducerKey, name, profileImageUrl, gender }),
    ),
    ...way('Memo', RouteName.Memo, () =>
      navigateTo(RouteName.Memo, { userId, profileImageUrl, name, age, city }),
    ),
  ];
}

/** Three dots over the photo: what else can be done about a member. */
export function HeaderMenuButton({ params }: { params: ProfileDetailParams }) {
  const { userId } = params;
  const dispatch = useAppDispatch();
  const profile = useAppSelector(profileSelector(userId));
  const [folderDialog, setFolderDialog] = useState<FavoriteFolderDialogVisibleType>(Hidden);

  const keepIn = (folderId: number) => dispatch(operateFavoriteRequested(Operator.Add, userId, folderId));
  const chooseFolder = () =>
    dispatch(
      favoriteFolderListRequest((folders) =>
        showFavoriteFolderActionSheet(
          t('favoriteFolder.Select'),
          folders,
          (index) => {
            const folder = folders[index];
            if (folder) keepIn(folder.id);
          },
          () => setFolderDialog(Create),
        ),
      ),
    );
  const favorite = profile?.isFavorite
    ? {
        name: t('menuList.RemoveFavorite'),
        onPress: () => dispatch(operateFavoriteRequested(Operator.Remove, userId)),
      }
    : { name: t('menuList.AddToFavorite'), onPress: chooseFolder };

  return (
    <View style={styles.ground}>
      <MenuButton
        actions={[
          favorite,
          ...waysFrom(params, profile ?? {}),
          { name: t('menuList.Cancel'), onPress: nothing },
        ]}
        disabled={profile?.userId === undefined}
        style={styles.dot}
        testID={TestId.MenuButton}
      />
      <FavoriteFolderDialog
        visibleType={folderDialog}
        onClose={() => setFolderDialog(Hidden)}
        onCreateCallback={keepIn}
      />
    </View>
  );
}

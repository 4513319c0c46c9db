/*
 * Renders the menu that renames, creates or deletes a favorites folder. The folder acted upon is
 * looked up on render from the loaded folders and the current id, both in the store. Rename and
 * create open one shared dialog by setting its visible type in local state, while delete asks in
 * an alert first and dispatches the request from there.
 */
import { useState } from 'react';

import { ButtonColorType } from '@/components/MenuButton/buttonColorType';
import { MenuButton } from '@/components/MenuButton/MenuButton';
import { removeFavoriteFolderRequest } from '@/features/favoriteFolder/actions';
import type { FavoriteFolder } from '@/features/favoriteFolder/records';
import { currentFavoriteFolder, favoriteFoldersSelector } from '@/features/favoriteFolder/selectors';
import { currentFavoriteFolderIdSelector } from '@/features/favoriteList/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { useAppSelector } from '@/store/hooks';
import { dispatch } from '@/store/instance';
import {
  FavoriteFolderDialog,
  FavoriteFolderDialogVisibleType,
} from '@/widgets/Favorites/FavoriteFolderDialog';

const { Hidden, Create, Rename } = FavoriteFolderDialogVisibleType;

const askToDelete = ({ id, name }: FavoriteFolder) =>
  showAlert(
    t('favoriteFolder.deleteFolder.dialog.Title', { name }),
    t('favoriteFolder.deleteFolder.dialog.Caption'),
    [
      { text: t('common.Cancel'), style: 'cancel' },
      {
        text: t('favoriteFolder.deleteFolder.dialog.Button'),
        style: 'destructive',
        // This runs in a plain function, where hooks can't be called, so it uses the imported
        // store dispatch.
        onPress: () => dispatch(removeFavoriteFolderRequest(id)),
      },
    ],
  );

/** What can be done with the folder in front. */
export function FavoriteListContainerHeaderRight() {
  // One value stands for both dialogs, so they can't be open together.
  const [dialog, setDialog] = useState<FavoriteFolderDialogVisibleType>(Hidden);
  const folders = useAppSelector(favoriteFoldersSelector);
  // The inner hook runs before the early return below, which keeps the order of hooks the same on
  // each render.
  const folder = currentFavoriteFolder(folders, useAppSelector(currentFavoriteFolderIdSelector));
  if (!folders) return null;
  return (
    <>
      <MenuButton
        actions={[
          { name: t('favoriteFolder.Rename'), onPress: () => folder && setDialog(Rename) },
          { name: t('favoriteFolder.Create'), onPress: () => setDialog(Create) },
          {
            name: t('favoriteFolder.Delete'),
            // Folders may be loaded without a current one among them; the press then does nothing.
            onPress: () => folder && askToDelete(folder),
            buttonColorType: ButtonColorType.Red,
          },
          { name: t('common.Cancel'), onPress: () => undefined },
        ]}
      />
      <FavoriteFolderDialog visibleType={dialog} onClose={() => setDialog(Hidden)} />
    </>
  );
}

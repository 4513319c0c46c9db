import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState, type ReactElement } from 'react';

import type { MenuAction } from '@/components/MenuButton/MenuButton';
import { operateFavoriteRequested, Operator } from '@/features/favorite/actions';
import { favoriteFolderListRequest } from '@/features/favoriteFolder/actions';
import { profileSelector } from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { FavoriteFolderDialog, FavoriteFolderDialogVisibleType } from './FavoriteFolderDialog';
import { showFavoriteFolderActionSheet } from './showFavoriteFolderActionSheet';

const { Hidden, Create } = FavoriteFolderDialogVisibleType;

interface FavoriteEntry {
  entry: MenuAction;
  /** Has to stand beside the menu's button. */
  dialog: ReactElement;
}

/**
 * The entry of a member's menu that takes them into the favorites, by the choice of a folder, or out of them.
 * `FavoriteOutcome` tells on the screen what becomes of it.
 */
export function useFavoriteEntry(userId: number, title?: string): FavoriteEntry {
  const dispatch = useAppDispatch();
  const isFavorite = useAppSelector((state) => profileSelector(userId)(state)?.isFavorite);
  const [dialog, setDialog] = useState<FavoriteFolderDialogVisibleType>(Hidden);
  const isFocused = useIsFocused();
  const seen = useRef<number | undefined>(undefined);
  useEffect(() => {
    seen.current = isFocused ? userId : undefined;
    return () => void (seen.current = undefined);
  }, [isFocused, userId]);
  const addTo = (folderId: number) => dispatch(operateFavoriteRequested(Operator.Add, userId, folderId));
  const chooseFolder = () =>
    dispatch(
      favoriteFolderListRequest((folders) => {
        // Whoever has gone on to somebody else would take it for a question about them.
        if (seen.current !== userId) return;
        showFavoriteFolderActionSheet(
          title,
          folders,
          (index) => folders[index] && addTo(folders[index].id),
          () => setDialog(Create),
        );
      }),
    );
  return {
    entry: {
      name: t(isFavorite ? 'menuList.RemoveFavorite' : 'menuList.AddToFavorite'),
      onPress: isFavorite ? () => dispatch(operateFavoriteRequested(Operator.Remove, userId)) : chooseFolder,
    },
    dialog: (
      <FavoriteFolderDialog visibleType={dialog} onClose={() => setDialog(Hidden)} onCreateCallback={addTo} />
    ),
  };
}

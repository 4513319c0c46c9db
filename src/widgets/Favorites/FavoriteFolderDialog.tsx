/*
 * One prompt serves both for creating and for renaming a folder; `visibleType` decides on the
 * texts, the initial name and the request. A submitted name is checked for its length, then goes
 * to `rename` or `create`, which dispatch a request with a callback made by `closeAnd`. The dialog
 * asks to be closed only when that callback runs, and is busy while the store reports a folder
 * request. Closings that start in here go through `close`, whose count tells a late answer from a
 * current one.
 */
import { useRef } from 'react';

import { PromptDialog } from '@/components/PromptDialog/PromptDialog';
import {
  createFavoriteFolderRequest,
  updateFavoriteFolderInfoRequest,
} from '@/features/favoriteFolder/actions';
import {
  currentFavoriteFolder,
  favoriteFoldersSelector,
  requestingFolderSelector,
} from '@/features/favoriteFolder/selectors';
import { currentFavoriteFolderIdSelector } from '@/features/favoriteList/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

export const FavoriteFolderDialogVisibleType = {
  Hidden: 'Hidden',
  Create: 'Create',
  Rename: 'Rename',
} as const;
export type FavoriteFolderDialogVisibleType =
  (typeof FavoriteFolderDialogVisibleType)[keyof typeof FavoriteFolderDialogVisibleType];

export interface FavoriteFolderDialogProps {
  visibleType: FavoriteFolderDialogVisibleType;
  onClose: () => void;
  /** Both hear the folder's id. */
  onCreateCallback?: (folderId: number) => void;
  onRenameCallback?: (folderId: number) => void;
}

const mostFolders = 4;
const longestName = 12;

/** Asks for the name of a new folder, or for another one for the folder that the member looks at. */
export function FavoriteFolderDialog({
  visibleType,
  onClose,
  onCreateCallback,
  onRenameCallback,
}: FavoriteFolderDialogProps) {
  const dispatch = useAppDispatch();
  const folders = useAppSelector(favoriteFoldersSelector);
  const current = currentFavoriteFolder(folders, useAppSelector(currentFavoriteFolderIdSelector));
  const isBusy = useAppSelector(requestingFolderSelector);

  // A ref, since a callback made in an earlier render has to read the count as it is now, and a
  // change of it needs no render.
  const closings = useRef(0);
  const close = () => {
    closings.current += 1;
    onClose();
  };
  const refuse = (reason: string) => {
    close();
    showAlert(reason);
  };
  /** Whoever has cancelled meanwhile may be typing another folder's name by then. */
  const closeAnd = (callback?: (folderId: number) => void) => {
    // Sent after 2 closings, a request whose dialog is then cancelled finds 3 on its answer and
    // does nothing, not even the callback. As `close` raises the count too, a second call of the
    // same function has no effect either.
    const before = closings.current;
    return (folderId: number) => {
      if (closings.current !== before) return;
      close();
      callback?.(folderId);
    };
  };
  // An undefined list counts as empty and lets the request go out. With 4 folders a fifth is
  // refused here, without a request.
  const create = (name: string) => {
    if ((folders?.length ?? 0) >= mostFolders) refuse(t('favoriteFolder.newFolder.Error'));
    else dispatch(createFavoriteFolderRequest(name, closeAnd(onCreateCallback)));
  };
  // Without a current folder nothing is sent, and the dialog stays open.
  const rename = (name: string) => {
    if (current) dispatch(updateFavoriteFolderInfoRequest(name, current.id, closeAnd(onRenameCallback)));
  };

  const isRename = visibleType === FavoriteFolderDialogVisibleType.Rename;
  const section = `favoriteFolder.${isRename ? 'renameFolder' : 'newFolder'}.dialog`;
  return (
    <PromptDialog
      isVisible={visibleType !== FavoriteFolderDialogVisibleType.Hidden}
      title={t(`${section}.Title`)}
      initialText={isRename ? current?.name : undefined}
      maxLength={longestName}
      submitText={t(`${section}.Button`)}
      isBusy={isBusy}
      onCancel={close}
      onSubmit={(name) => {
        // Some keyboards go beyond the field's limit.
        if (name.length > longestName) refuse(t('favoriteFolder.InputNameError', { length: longestName }));
        else if (isRename) rename(name);
        else create(name);
      }}
    />
  );
}

import type { RootState } from '@/store/rootReducer';

import type { FavoriteFolder } from './records';

export const favoriteFoldersSelector = (state: RootState) => state.favoriteFolder.favoriteFolders;
export const requestingFolderSelector = (state: RootState) => Boolean(state.favoriteFolder.requestingFolder);
export const failedSelector = (state: RootState) => Boolean(state.favoriteFolder.failed);
export const createFolderCompletionSelector = (state: RootState) =>
  Boolean(state.favoriteFolder.createFolderCompletion);
export const renameFolderCompletionSelector = (state: RootState) =>
  Boolean(state.favoriteFolder.renameFolderCompletion);
export const deleteFolderCompletionSelector = (state: RootState) =>
  Boolean(state.favoriteFolder.deleteFolderCompletion);
export const moveFolderCompletionSelector = (state: RootState) =>
  Boolean(state.favoriteFolder.moveFolderCompletion);

/** The folder with this id; 0 stands for none. */
export const currentFavoriteFolder = (
  favoriteFolders: readonly FavoriteFolder[] | undefined,
  folderId: number | undefined,
): FavoriteFolder | undefined => (folderId ? favoriteFolders?.find(({ id }) => id === folderId) : undefined);

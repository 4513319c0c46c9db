import type { RootState } from '@/store/rootReducer';
import { joined } from '@/workflow/pages';

import { initialFolderState } from './reducer';

export const currentFavoriteFolderIdSelector = (state: RootState) => state.favoriteReducer.currentFolderId;
/** Where a folder's list stands. */
export const favoriteFolderStateSelector = (folderId: number) => (state: RootState) =>
  state.favoriteReducer.dataSet[folderId] ?? initialFolderState;
export const favoriteListSelector = (folderId: number) => (state: RootState) =>
  joined(favoriteFolderStateSelector(folderId)(state).favoriteList);
/** The members of the folder that the member looks at. */
export const currentFavoriteListSelector = (state: RootState) =>
  favoriteListSelector(currentFavoriteFolderIdSelector(state))(state);

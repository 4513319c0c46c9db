import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { FavoriteFolder } from './records';

export const ActionType = {
  UpdateFavoriteFolderRequest: 'UpdateFavoriteFolderRequest',
  UpdateFavoriteFolderFailure: 'UpdateFavoriteFolderFailure',
  UpdateFavoriteFolderSuccess: 'UpdateFavoriteFolderSuccess',
  FavoriteFolderListRequest: 'FavoriteFolderListRequest',
  FavoriteFolderListFailure: 'FavoriteFolderListFailure',
  FavoriteFolderListSuccess: 'FavoriteFolderListSuccess',
  CreateFavoriteFolderRequest: 'CreateFavoriteFolderRequest',
  CreateFavoriteFolderFailure: 'CreateFavoriteFolderFailure',
  CreateFavoriteFolderSuccess: 'CreateFavoriteFolderSuccess',
  UpdateFavoriteFolderInfoRequest: 'UpdateFavoriteFolderInfoRequest',
  UpdateFavoriteFolderInfoFailure: 'UpdateFavoriteFolderInfoFailure',
  UpdateFavoriteFolderInfoSuccess: 'UpdateFavoriteFolderInfoSuccess',
  RemoveFavoriteFolderRequest: 'RemoveFavoriteFolderRequest',
  RemoveFavoriteFolderFailure: 'RemoveFavoriteFolderFailure',
  RemoveFavoriteFolderSuccess: 'RemoveFavoriteFolderSuccess',
} as const;

/** Moves a favorite into another folder. */
export const updateFavoriteFolderRequest = (targetUserId: number, targetFolderId: number) => ({
  type: ActionType.UpdateFavoriteFolderRequest,
  targetUserId,
  targetFolderId,
});
export const updateFavoriteFolderSuccess = () => ({ type: ActionType.UpdateFavoriteFolderSuccess });
export const updateFavoriteFolderFailure = () => ({ type: ActionType.UpdateFavoriteFolderFailure });

/** The callback hears the folders once they are in the store. */
export const favoriteFolderListRequest = (
  onSuccessCallback?: (favoriteFolders: readonly FavoriteFolder[]) => void,
) => ({ type: ActionType.FavoriteFolderListRequest, onSuccessCallback });
export const favoriteFolderListSuccess = (favoriteFolders: readonly FavoriteFolder[]) => ({
  type: ActionType.FavoriteFolderListSuccess,
  favoriteFolders,
});
export const favoriteFolderListFailure = (error?: Failure) => ({
  type: ActionType.FavoriteFolderListFailure,
  error,
});

export const createFavoriteFolderRequest = (
  name: string,
  onSuccessCallback?: (folderId: number) => void,
) => ({ type: ActionType.CreateFavoriteFolderRequest, name, onSuccessCallback });
export const createFavoriteFolderSuccess = (folder: FavoriteFolder) => ({
  type: ActionType.CreateFavoriteFolderSuccess,
  folder,
});
export const createFavoriteFolderFailure = (error?: Failure) => ({
  type: ActionType.CreateFavoriteFolderFailure,
  error,
});

/** Gives a folder another name. */
export const updateFavoriteFolderInfoRequest = (
  name: string,
  targetFolderId: number,
  onSuccessCallback?: (folderId: number) => void,
) => ({ type: ActionType.UpdateFavoriteFolderInfoRequest, name, targetFolderId, onSuccessCallback });
export const updateFavoriteFolderInfoSuccess = (folder: FavoriteFolder) => ({
  type: ActionType.UpdateFavoriteFolderInfoSuccess,
  folder,
});
export const updateFavoriteFolderInfoFailure = (error?: Failure) => ({
  type: ActionType.UpdateFavoriteFolderInfoFailure,
  error,
});

export const removeFavoriteFolderRequest = (targetFolderId: number) => ({
  type: ActionType.RemoveFavoriteFolderRequest,
  targetFolderId,
});
export const removeFavoriteFolderSuccess = (targetFolderId: number) => ({
  type: ActionType.RemoveFavoriteFolderSuccess,
  targetFolderId,
});
export const removeFavoriteFolderFailure = (error?: Failure) => ({
  type: ActionType.RemoveFavoriteFolderFailure,
  error,
});

export type FavoriteFolderAction = ActionsOf<typeof import('./actions')>;

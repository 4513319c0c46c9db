import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { FavoriteFolderOrder } from './order';
import type { Favorite } from './records';

export const ActionType = {
  FavoriteListRequested: 'FavoriteListRequested',
  FavoriteListReceived: 'FavoriteListReceived',
  FavoriteListRequestFailed: 'FavoriteListRequestFailed',
  RefreshFavoriteList: 'RefreshFavoriteList',
  DeleteFavoriteItem: 'DeleteFavoriteItem',
  UpdateFavoriteItem: 'UpdateFavoriteItem',
  ResetFavoriteList: 'ResetFavoriteList',
  UpdateCurrentFavoriteFolderId: 'UpdateCurrentFavoriteFolderId',
  UpdateFavoriteFolderOrder: 'UpdateFavoriteFolderOrder',
  MoveFavoriteItem: 'MoveFavoriteItem',
} as const;

export const favoriteListRequested = (targetFolderId: number) => ({
  type: ActionType.FavoriteListRequested,
  targetFolderId,
});
/** Each reply says for which folder it was asked. `sent` counts the rows that were left out as unreadable, too. */
export const favoriteListReceived = (
  favoriteList: readonly Favorite[],
  displayCount: number,
  targetFolderId: number,
  sent?: number,
) => ({ type: ActionType.FavoriteListReceived, favoriteList, displayCount, targetFolderId, sent });
export const favoriteListRequestFailed = (targetFolderId: number, error?: Failure) => ({
  type: ActionType.FavoriteListRequestFailed,
  targetFolderId,
  error,
});
export const refreshFavoriteList = (targetFolderId: number) => ({
  type: ActionType.RefreshFavoriteList,
  targetFolderId,
});

/** For workflows that changed something between the two members. */
export const updateFavoriteItem = (userId: number, updateProfileParams: Partial<Favorite>) => ({
  type: ActionType.UpdateFavoriteItem,
  userId,
  updateProfileParams,
});
export const deleteFavoriteItem = (userId: number) => ({ type: ActionType.DeleteFavoriteItem, userId });
/** Shows the member in another folder; the service is told separately. */
export const moveFavoriteItem = (userId: number, folderId: number) => ({
  type: ActionType.MoveFavoriteItem,
  userId,
  folderId,
});

/** The folder that the member looks at. */
export const updateCurrentFavoriteFolderId = (id: number) => ({
  type: ActionType.UpdateCurrentFavoriteFolderId,
  id,
});
/** Of the folder that the member looks at, which begins anew. */
export const updateFavoriteFolderOrder = (order: FavoriteFolderOrder) => ({
  type: ActionType.UpdateFavoriteFolderOrder,
  order,
});
export const resetFavoriteList = () => ({ type: ActionType.ResetFavoriteList });

export type FavoriteListAction = ActionsOf<typeof import('./actions')>;

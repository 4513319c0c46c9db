import { put, select } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { ActionType as FolderActionType } from '@/features/favoriteFolder/actions';
import { upToDate } from '@/workflow/upToDate';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  favoriteListReceived,
  favoriteListRequestFailed,
  type favoriteListRequested,
  type refreshFavoriteList,
} from './actions';
import { getFavoriteList, parsedFavoriteListResponse } from './api';
import { FavoriteFolderOrder } from './order';
import { favoriteFolderStateSelector } from './selectors';

/** A member who moves to another folder shows there at once. */
const moves = [ActionType.MoveFavoriteItem, FolderActionType.UpdateFavoriteFolderSuccess];

type Request = ReturnType<typeof favoriteListRequested | typeof refreshFavoriteList>;

export function* FavoriteListRequestSaga({ targetFolderId }: Request) {
  const folder = yield* select(favoriteFolderStateSelector(targetFolderId));
  // A refreshed folder begins with the newest again.
  const order = folder.refreshing ? FavoriteFolderOrder.DESC : folder.order;
  const reply = yield* upToDate(moves, () => getFavoriteList(targetFolderId, folder.pageNumber, order));
  const { rows, displayCount, sent } = parsedFavoriteListResponse(reply);
  yield* put(favoriteListReceived(rows, displayCount, targetFolderId, sent));
}

export function* FavoriteListSaga() {
  const requests = [ActionType.FavoriteListRequested, ActionType.RefreshFavoriteList];
  yield* onLatest<Request>(requests, FavoriteListRequestSaga, {
    key: ({ targetFolderId }) => targetFolderId,
    failed: (error, { targetFolderId }) => favoriteListRequestFailed(targetFolderId, refusalOf(error)),
  });
}

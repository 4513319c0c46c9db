import { call, put, select } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { tellFailure, told } from '@/features/errorInterceptor/tellFailure';
import { t } from '@/localization/translate';
import { inTurn, onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  createFavoriteFolderFailure,
  createFavoriteFolderSuccess,
  favoriteFolderListFailure,
  favoriteFolderListRequest,
  favoriteFolderListSuccess,
  removeFavoriteFolderFailure,
  removeFavoriteFolderSuccess,
  updateFavoriteFolderFailure,
  updateFavoriteFolderInfoFailure,
  updateFavoriteFolderInfoSuccess,
  updateFavoriteFolderSuccess,
  type createFavoriteFolderRequest,
  type removeFavoriteFolderRequest,
  type updateFavoriteFolderInfoRequest,
  type updateFavoriteFolderRequest,
} from './actions';
import {
  getFavoriteFolders,
  parseCreateFolderSuccessResponse,
  parsedFavoriteFoldersResponse,
  postCreateFolder,
  postDeleteFolder,
  postMoveFavorite,
  postRenameFolder,
} from './api';
import type { FavoriteFolder } from './records';
import { favoriteFoldersSelector } from './selectors';

/** Changes the folders; where the answer is lost, they tell what became of it. */
function* change<T>(make: () => Generator<unknown, T>, proof: (folders: FavoriteFolder[]) => T | undefined) {
  const look = function* () {
    return proof(parsedFavoriteFoldersResponse(yield* call(getFavoriteFolders)));
  };
  try {
    return yield* makeSure(make, look, { isOnce: true, where: t('unsure.where.Favorites') });
  } catch (error) {
    // It may have been done all the same, and the member is told to look.
    yield* put(favoriteFolderListRequest());
    throw error;
  }
}

export function* FavoriteFolderListRequestSaga({
  onSuccessCallback,
}: ReturnType<typeof favoriteFolderListRequest>) {
  const folders = parsedFavoriteFoldersResponse(yield* call(getFavoriteFolders));
  yield* put(favoriteFolderListSuccess(folders));
  onSuccessCallback?.(folders);
}

export function* CreateFavoriteFolderRequestSaga({
  name,
  onSuccessCallback,
}: ReturnType<typeof createFavoriteFolderRequest>) {
  const before = (yield* select(favoriteFoldersSelector)) ?? [];
  const folder = yield* change(
    function* () {
      return parseCreateFolderSuccessResponse(yield* call(postCreateFolder, name));
    },
    (folders) =>
      folders.find((folder) => folder.name === name && !before.some((known) => known.id === folder.id)),
  );
  yield* put(createFavoriteFolderSuccess(folder));
  yield* put(favoriteFolderListRequest());
  onSuccessCallback?.(folder.id);
}

export function* UpdateFavoriteFolderInfoRequestSaga({
  name,
  targetFolderId,
  onSuccessCallback,
}: ReturnType<typeof updateFavoriteFolderInfoRequest>) {
  yield* change<true>(
    function* () {
      return requireSuccess(yield* call(postRenameFolder, name, targetFolderId));
    },
    (folders) => folders.some((folder) => folder.id === targetFolderId && folder.name === name) || undefined,
  );
  yield* put(updateFavoriteFolderInfoSuccess({ id: targetFolderId, name }));
  yield* put(favoriteFolderListRequest());
  onSuccessCallback?.(targetFolderId);
}

export function* RemoveFavoriteFolderRequestSaga({
  targetFolderId,
}: ReturnType<typeof removeFavoriteFolderRequest>) {
  yield* change<true>(
    function* () {
      return requireSuccess(yield* call(postDeleteFolder, targetFolderId));
    },
    (folders) => !folders.some(({ id }) => id === targetFolderId) || undefined,
  );
  yield* put(removeFavoriteFolderSuccess(targetFolderId));
  yield* put(favoriteFolderListRequest());
}

export function* UpdateFavoriteFolderRequestSaga({
  targetUserId,
  targetFolderId,
}: ReturnType<typeof updateFavoriteFolderRequest>) {
  yield* makeSure(
    function* () {
      return requireSuccess(yield* call(postMoveFavorite, targetUserId, targetFolderId));
    },
    undefined, // After a failure the folders are read anew, and show it.
    { where: t('unsure.where.Favorites') },
  );
  yield* put(updateFavoriteFolderSuccess());
}

export function* FavoriteFolderSaga() {
  yield* onLatest<ReturnType<typeof favoriteFolderListRequest>>(
    ActionType.FavoriteFolderListRequest,
    FavoriteFolderListRequestSaga,
    {
      failed: (error, { onSuccessCallback }) => {
        // Whoever gave no callback shows by itself that there are no folders.
        if (onSuccessCallback) tellFailure(error);
        return favoriteFolderListFailure(refusalOf(error));
      },
    },
  );
  yield* onFirst(ActionType.CreateFavoriteFolderRequest, CreateFavoriteFolderRequestSaga, {
    key: ({ name }) => name,
    failed: told(createFavoriteFolderFailure),
  });
  yield* inTurn(ActionType.UpdateFavoriteFolderInfoRequest, UpdateFavoriteFolderInfoRequestSaga, {
    key: ({ targetFolderId }) => targetFolderId,
    failed: told(updateFavoriteFolderInfoFailure),
  });
  yield* onFirst(ActionType.RemoveFavoriteFolderRequest, RemoveFavoriteFolderRequestSaga, {
    key: ({ targetFolderId }) => targetFolderId,
    failed: told(removeFavoriteFolderFailure),
  });
  yield* inTurn(ActionType.UpdateFavoriteFolderRequest, UpdateFavoriteFolderRequestSaga, {
    key: ({ targetUserId }) => targetUserId,
    failed: told(updateFavoriteFolderFailure),
  });
}

import { call, put } from 'typed-redux-saga';

import { refusalOf, type Failure } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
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
  const { id } = parseCreateFolderSuccessResponse(yield* call(postCreateFolder, name));
  yield* put(createFavoriteFolderSuccess());
  yield* put(favoriteFolderListRequest());
  onSuccessCallback?.(id);
}

export function* UpdateFavoriteFolderInfoRequestSaga({
  name,
  targetFolderId,
  onSuccessCallback,
}: ReturnType<typeof updateFavoriteFolderInfoRequest>) {
  requireSuccess(yield* call(postRenameFolder, name, targetFolderId));
  yield* put(updateFavoriteFolderInfoSuccess());
  yield* put(favoriteFolderListRequest());
  onSuccessCallback?.(targetFolderId);
}

export function* RemoveFavoriteFolderRequestSaga({
  targetFolderId,
}: ReturnType<typeof removeFavoriteFolderRequest>) {
  requireSuccess(yield* call(postDeleteFolder, targetFolderId));
  yield* put(removeFavoriteFolderSuccess(targetFolderId));
  yield* put(favoriteFolderListRequest());
}

export function* UpdateFavoriteFolderRequestSaga({
  targetUserId,
  targetFolderId,
}: ReturnType<typeof updateFavoriteFolderRequest>) {
  requireSuccess(yield* call(postMoveFavorite, targetUserId, targetFolderId));
  yield* put(updateFavoriteFolderSuccess());
}

const told =
  <A>(failure: (error?: Failure) => A) =>
  (error: unknown) => {
    tellFailure(error);
    return failure(refusalOf(error));
  };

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
    failed: told(createFavoriteFolderFailure),
  });
  yield* onFirst(ActionType.UpdateFavoriteFolderInfoRequest, UpdateFavoriteFolderInfoRequestSaga, {
    failed: told(updateFavoriteFolderInfoFailure),
  });
  yield* onFirst(ActionType.RemoveFavoriteFolderRequest, RemoveFavoriteFolderRequestSaga, {
    failed: told(removeFavoriteFolderFailure),
  });
  yield* inTurn(ActionType.UpdateFavoriteFolderRequest, UpdateFavoriteFolderRequestSaga, {
    key: ({ targetUserId }) => targetUserId,
    failed: told(updateFavoriteFolderFailure),
  });
}

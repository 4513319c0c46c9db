import { call, put, select } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  favoriteListReceived,
  favoriteListRequestFailed,
  type favoriteListRequested,
  type refreshFavoriteList,
} from './actions';
import { getFavoriteList, parsedFavoriteListResponse } from './api';
import { favoriteFolderStateSelector } from './selectors';

type Request = ReturnType<typeof favoriteListRequested | typeof refreshFavoriteList>;

export function* FavoriteListRequestSaga({ targetFolderId }: Request) {
  const { pageNumber, order } = yield* select(favoriteFolderStateSelector(targetFolderId));
  const reply = yield* call(getFavoriteList, targetFolderId, pageNumber, order);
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

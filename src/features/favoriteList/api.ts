import { parsePage } from '@/api/relatedMembers';
import type { Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import type { FavoriteFolderOrder } from './order';
import { favoriteObject, FavoriteRecordSchema } from './records';

export const getFavoriteList = (folderId: number, page: number, order: FavoriteFolderOrder) =>
  memberRequest({
    path: '/v3/users/outcomming/favorites/',
    quiet: true,
    query: { page, folder_id: folderId > 0 ? folderId : undefined, order },
  });

export const parsedFavoriteListResponse = (reply: Reply) =>
  parsePage(reply, FavoriteRecordSchema, favoriteObject);

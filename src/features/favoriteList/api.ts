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

/** Whom the member has blocked since is out of sight, though the service still sends them. */
export function parsedFavoriteListResponse(reply: Reply) {
  const page = parsePage(reply, FavoriteRecordSchema, favoriteObject);
  return { ...page, rows: page.rows.filter(({ outgoingBlock }) => !outgoingBlock) };
}

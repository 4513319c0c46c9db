import { memberRequest } from '@/api/request';

import { Operator, type operateFavoriteRequested } from './actions';

const path = '/v1/users/outcomming/favorites';

export const postFavorite = ({
  operator,
  targetUserId,
  targetFolderId,
}: ReturnType<typeof operateFavoriteRequested>) =>
  operator === Operator.Add
    ? memberRequest({
        path: `${path}/create`,
        multipart: { target_user_id: targetUserId, target_folder_id: targetFolderId },
        quiet: true,
      })
    : memberRequest({ path: `${path}/delete`, multipart: { target_user_id: targetUserId }, quiet: true });

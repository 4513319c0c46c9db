import { memberRequest } from '@/api/request';

import type { freeLikeRequested } from './actions';

export const postFreeLike = ({ targetUserIds, freeLikeRelationType }: ReturnType<typeof freeLikeRequested>) =>
  memberRequest({
    path: '/v1/users/outcomming/relations/create_at_registration',
    query: { relation_type: freeLikeRelationType },
    multipart: { target_user_ids: targetUserIds },
    quiet: true,
  });

import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import type { lookAtMeRequested, lookAtMeSummaryRequested } from './actions';
import { LookAtMeSuccessSchema } from './records';

export const postSuperLike = ({
  targetUserId,
  message,
  genreId,
  from,
}: ReturnType<typeof lookAtMeRequested>) =>
  memberRequest({
    path: '/v2/users/outcomming/relations/super_like',
    multipart: { target_user_id: targetUserId, message, genre_id: genreId || undefined, from },
    quiet: true,
  });

export const parseSuccessResponse = (reply: Reply) => parseReply(reply, LookAtMeSuccessSchema);

export const putSuperLikes = ({ targetUserIds, message }: ReturnType<typeof lookAtMeSummaryRequested>) =>
  memberRequest({
    path: '/v1/users/outcomming/relations/update_promotion_super_likes',
    method: 'put',
    tokenIn: 'body',
    json: { target_user_ids: targetUserIds.join(), message },
    quiet: true,
  });

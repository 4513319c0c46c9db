import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import type { likeRequested } from './actions';
import { LikeSuccessSchema } from './records';

export const postLike = ({ targetUserId, message, genreId }: ReturnType<typeof likeRequested>) =>
  memberRequest({
    path: '/v2/users/outcomming/relations/create',
    multipart: {
      target_user_id: targetUserId,
      message: message || undefined,
      genre_id: genreId || undefined,
    },
  });

export const parseSuccessResponse = (reply: Reply) => parseReply(reply, LikeSuccessSchema);

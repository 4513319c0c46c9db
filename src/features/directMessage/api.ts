import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import type { sendDirectMessageRequested } from './actions';
import { DirectMessageSuccessSchema } from './records';

export const postDirectMessage = ({ targetUserId, genreId }: ReturnType<typeof sendDirectMessageRequested>) =>
  memberRequest({
    path: '/v1/users/outcomming/relations/create_direct_message',
    multipart: { target_user_id: targetUserId, direct_message: 'true', genre_id: genreId || undefined },
    quiet: true,
  });

export const parseSuccessResponse = (reply: Reply) => parseReply(reply, DirectMessageSuccessSchema);

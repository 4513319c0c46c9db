import { z } from 'zod';

import { record } from '@/api/record';
import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

const UnreadLikesCountSchema = record('UnreadLikesCount', () =>
  z.object({ unreadRelationsCount: z.number() }),
);

export const getUnreadLikesCount = () =>
  memberRequest({ path: '/v1/users/incomming/relations/unread_count' });

export const parseUnreadLikesCountResponse = (reply: Reply): number =>
  parseReply(reply, UnreadLikesCountSchema).unreadRelationsCount;

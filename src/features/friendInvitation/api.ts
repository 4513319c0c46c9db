import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { FriendInvitationSuccessSchema } from './records';

export const postInvitationCode = (code: string) =>
  memberRequest({ path: '/v1/users/friend_invites', multipart: { invite_code: code }, quiet: true });

export const parseSuccessResponse = (reply: Reply) => parseReply(reply, FriendInvitationSuccessSchema);

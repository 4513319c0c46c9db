import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { FriendInviteSchema } from './records';

export const getFriendInvites = () => memberRequest({ path: '/v1/users/friend_invites', quiet: true });

export const parseFriendInvitesResponse = (reply: Reply) => parseReply(reply, FriendInviteSchema);

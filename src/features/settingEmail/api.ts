import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { UpdateEmailSucceeded } from './records';

export const postEmail = (email: string) =>
  memberRequest({ path: '/v2/users/update_registration', json: { email }, tokenIn: 'body', quiet: true });

export const parseUpdateEmailResponse = (reply: Reply) => parseReply(reply, UpdateEmailSucceeded);

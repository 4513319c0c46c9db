import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { UnlimitedFreeLikeSuccessSchema } from './records';

/** Asked for by the client itself: nobody waits for word of it. */
export const getUnlimitedFreeLike = () =>
  memberRequest({ path: '/v1/users/unlimited_free_relation', quiet: true });

export const parseSuccessResponse = (reply: Reply) => parseReply(reply, UnlimitedFreeLikeSuccessSchema);

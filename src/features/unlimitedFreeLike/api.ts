import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { UnlimitedFreeLikeSuccessSchema } from './records';

export const getUnlimitedFreeLike = () => memberRequest({ path: '/v1/users/unlimited_free_relation' });

export const parseSuccessResponse = (reply: Reply) => parseReply(reply, UnlimitedFreeLikeSuccessSchema);

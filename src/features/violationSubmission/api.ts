import { z } from 'zod';

import { record } from '@/api/record';
import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import type { submitViolation } from './actions';

export const postViolation = ({ userId, violationId, reason, images }: ReturnType<typeof submitViolation>) =>
  memberRequest({
    path: '/v3/users/violations/',
    tokenIn: 'body',
    quiet: true,
    form: {
      target_user_id: userId,
      violation_category_group_id: violationId,
      reason,
      'images[]': images.map(({ mime, data }) => `data:${mime};base64, ${data}`),
    },
  });

const Received = record('ViolationReceived', () => z.object({ response: z.string().nullish() }));

/** What the service says to whoever has reported something. */
export const parseDescription = (reply: Reply) => parseReply(reply, Received).response ?? undefined;

import { z } from 'zod';

import { record } from '@/api/record';
import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

const SuccessSchema = record('PrivateModeSuccess', () =>
  z.object({ result: z.literal(true), message: z.string() }),
);

export const postPrivateMode = (isEnabled: boolean) =>
  memberRequest({
    path: '/v1/users/update_private',
    multipart: { enabled: isEnabled ? '1' : '0' },
    quiet: true,
  });

export const parseSuccessResponse = (reply: Reply) => parseReply(reply, SuccessSchema);

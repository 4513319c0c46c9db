import { z } from 'zod';

import { record } from '@/api/record';
import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

const SuccessSchema = record('ExchangeSuccess', () =>
  z.object({ result: z.literal(true), message: z.string() }),
);

export const postExchange = (point: number) =>
  memberRequest({ path: '/v1/users/point_exchange', multipart: { point }, quiet: true });

export const parseSuccessResponse = (reply: Reply) => parseReply(reply, SuccessSchema);

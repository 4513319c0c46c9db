import { z } from 'zod';

import { record } from '@/api/record';

export const UnreadMessageCount = record('UnreadMessageCount', () =>
  z.object({ result: z.literal(true), message: z.string(), unread_message_count: z.number() }),
);
export type UnreadMessageCount = z.infer<ReturnType<typeof UnreadMessageCount.schema>>;

import { z } from 'zod';

import { record } from '@/api/record';

/** The member's running boost; its times are in UTC. */
export const ImpressionBoostStatusRecord = record('ImpressionBoostStatusRecord', () =>
  z.object({ startAt: z.date(), endAt: z.date(), likeCount: z.number() }),
);
export type ImpressionBoostStatusRecord = z.infer<ReturnType<typeof ImpressionBoostStatusRecord.schema>>;

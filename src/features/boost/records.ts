import { z } from 'zod';

import { record } from '@/api/record';

/** The member's running boost; its times are in UTC. */
export const ImpressionBoostStatusRecord = record('ImpressionBoostStatusRecord', () =>
  z.object({ startAt: z.date(), endAt: z.date(), likeCount: z.number() }),
);
export type ImpressionBoostStatusRecord = z.infer<ReturnType<typeof ImpressionBoostStatusRecord.schema>>;

export const BoostSuccessRecord = record('BoostSuccessRecord', () =>
  z.object({ result: z.literal(true), message: z.string() }),
);

/** What one kind of boost costs, and how long it runs. */
export const BoostInfo = record('BoostInfo', () =>
  z.object({ key: z.string(), need_point: z.number(), time_limit_minutes: z.number() }),
);
export type BoostInfo = z.infer<ReturnType<typeof BoostInfo.schema>>;

export const BoostInfoSuccess = record('BoostInfoSuccess', () =>
  z.object({
    result: z.literal(true),
    normal_boost: BoostInfo.schema(),
    super_boosts: z.array(BoostInfo.schema()),
  }),
);

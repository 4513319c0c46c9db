import { z } from 'zod';

import { record } from '@/api/record';

/** Whether men can offer a date for right now, and how many do. */
export const InstantDateBaseInfo = record('InstantDateBaseInfo', () =>
  z.object({ enabled: z.boolean(), count: z.number() }),
);
export type InstantDateBaseInfo = z.infer<ReturnType<typeof InstantDateBaseInfo.schema>>;

/** Which of these offers a woman wants to get. */
export const InstantDateSetting = record('InstantDateSetting', () =>
  z.object({
    id: z.number(),
    enabled: z.boolean(),
    hideMatched: z.boolean(),
    prefectureId: z.number().nullish(),
  }),
);
export type InstantDateSetting = z.infer<ReturnType<typeof InstantDateSetting.schema>>;

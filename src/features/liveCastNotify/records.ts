import { z } from 'zod';

import { record } from '@/api/record';

/** A caster whose lives the member wants to hear of. */
export const LiveCastNotificationUserSchema = record('LiveCastNotificationUser', () =>
  z.object({
    userId: z.number(),
    name: z.string(),
    mainImageUrl: z.string().nullish(),
    age: z.number().nullish(),
    place: z.string().nullish(),
    height: z.number().nullish(),
    job: z.string().nullish(),
  }),
);
export type LiveCastNotificationUser = z.infer<ReturnType<typeof LiveCastNotificationUserSchema.schema>>;

export interface FollowingLivecasts {
  /** The member hears of every live. */
  allowAllLivecastNotify: boolean;
  profiles: LiveCastNotificationUser[];
}

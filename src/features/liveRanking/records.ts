import { z } from 'zod';

import { record } from '@/api/record';

/** Casters, or those who watch them. */
export type RankingUserType = 'publisher' | 'subscriber';

export const RankedUserSchema = record('RankedUser', () =>
  z.object({
    livecastRankingId: z.number(),
    /** 1 is the first. */
    ranking: z.number(),
    userId: z.number(),
    name: z.string(),
    age: z.number(),
    profAddress: z.string().nullable(),
    profileImage: z.string().nullable(),
    isPrivate: z.boolean(),
    matched: z.boolean(),
    blocked: z.boolean(),
    /** The ages of members from whom this one hides. */
    blacklistAges: z.array(z.number()),
    /** The viewer hears of this caster's lives. */
    isFollowing: z.boolean(),
  }),
);
export type RankedUser = z.infer<ReturnType<typeof RankedUserSchema.schema>>;

export interface Publisher {
  prevMonth: RankedUser[];
  currentMonth: RankedUser[];
}
export type Subscriber = Publisher;

export interface Rankings {
  publisher: Publisher;
  subscriber: Subscriber;
}

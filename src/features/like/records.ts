import { z } from 'zod';

import { Gender } from '@/api/gender';
import { record } from '@/api/record';

export const LikeSuccessSchema = record('LikeSuccess', () =>
  z.object({ result: z.literal(true), message: z.string(), roomId: z.string().optional() }),
);
export type LikeSuccess = z.infer<ReturnType<typeof LikeSuccessSchema.schema>>;

export const LikeInSummarySuccessSchema = record('LikeInSummarySuccess', () =>
  z.object({ relations: z.array(z.object({ message: z.string(), targetUserId: z.number() })) }),
);
export type LikeInSummarySuccess = z.infer<ReturnType<typeof LikeInSummarySuccessSchema.schema>>;

const text = () => z.string().nullable();
const number = () => z.number().nullable();

/** A man whom the service proposes to a woman for a like. */
const proposedForLike = () =>
  z.object({
    userId: z.number(),
    name: text(),
    gender: z.enum(Gender),
    age: number(),
    height: number(),
    profJob: text(),
    profAddress: text(),
    /** He has liked her already. */
    incommingRelation: z.boolean(),
    imageUrl: z.string().nullish(),
    /** Ages to which he doesn't want to be shown. */
    blacklistAges: z.array(z.number()),
  });
export type LikePrModalProfile = z.infer<ReturnType<typeof proposedForLike>>;

export const LikePrModalSuccess = record('LikePrModalSuccess', () =>
  z.object({ result: z.literal(true), message: z.string(), profiles: z.array(proposedForLike()) }),
);
export type LikePrModalSuccess = z.infer<ReturnType<typeof LikePrModalSuccess.schema>>;

/** The same for a super like. */
const proposedForSuperLike = () =>
  z.object({
    userId: z.number(),
    name: text(),
    age: number(),
    profJob: text(),
    profAddress: text(),
    profAnnualIncome: text(),
    mainImage: z.string().nullish(),
    blacklistAges: z.array(z.number()),
  });
export type SuperLikePrModalProfile = z.infer<ReturnType<typeof proposedForSuperLike>>;

export const SuperLikePrModalSuccess = record('SuperLikePrModalSuccess', () =>
  z.object({
    result: z.literal(true),
    message: z.string(),
    enableSuperLikeModal: z.boolean(),
    totalCount: number(),
    profiles: z.array(proposedForSuperLike()),
  }),
);
export type SuperLikePrModalSuccess = z.infer<ReturnType<typeof SuperLikePrModalSuccess.schema>>;

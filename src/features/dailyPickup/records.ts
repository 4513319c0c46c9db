import { z } from 'zod';

import { Gender } from '@/api/gender';
import { record } from '@/api/record';

/** A card as the service sends it, in its own spelling. */
export const UnparsedDailyPickupUsersSchema = record('UnparsedDailyPickupUsers', () =>
  z.looseObject({
    user_id: z.number(),
    name: z.string(),
    sex_enum: z.enum(Gender),
    age: z.number().nullable(),
    prof_address: z.string().nullable(),
    height: z.number().nullable(),
    prof_job: z.string().nullable(),
    online: z.boolean(),
    is_private: z.boolean().optional(),
    unique_key: z.string().optional(),
    yellowcard: z.boolean().optional(),
    read_yellowcard: z.boolean().optional(),
    profile_image: z.string().nullish(),
    user_manager: z.boolean().optional(),
    deleted_at: z.string().nullish(),
    tweet: z.string().nullish(),
    blacklist_ages: z.array(z.number()).optional(),
    /** Stands for those whom the next phase brings. */
    next_phase_dummy_user: z.boolean().optional(),
    prof_annual_income: z.string().nullish(),
  }),
);
export type UnparsedDailyPickupUsers = z.infer<ReturnType<typeof UnparsedDailyPickupUsersSchema.schema>>;

/** Where the day's deck stands. */
export const DailyPickupPhase = record('DailyPickupPhase', () =>
  z.object({
    pickupUserMax: z.number().optional(),
    likedCount: z.number().optional(),
    skippedCount: z.number().optional(),
    finishedCurrentPhase: z.boolean().optional(),
    showOpenNextPhaseAlert: z.boolean().optional(),
  }),
);

export const DailyPickupInfoSuccess = record('DailyPickupInfoSuccess', () =>
  z.object({ needOpenPhaseRelationPoint: z.number(), defaultDailyPickupUserMax: z.number() }),
);

export const DailyPickupShowButtonStatusSuccess = record('DailyPickupShowButtonStatusSuccess', () =>
  z.object({ dailyPickupShowButtonType: z.string() }),
);

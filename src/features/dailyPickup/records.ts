import { z } from 'zod';

import { Gender } from '@/api/gender';
import { UnparsedGeneralProfileRecord } from '@/api/profileRecords';
import { record } from '@/api/record';

/** A card as the service sends it, in its own spelling. */
export const UnparsedDailyPickupUsersSchema = record('UnparsedDailyPickupUsers', () =>
  UnparsedGeneralProfileRecord.schema().and(
    z.looseObject({
      sex_enum: z.enum(Gender),
      /** Stands for those whom the next phase brings. */
      next_phase_dummy_user: z.boolean().optional(),
      prof_annual_income: z.string().nullish(),
    }),
  ),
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

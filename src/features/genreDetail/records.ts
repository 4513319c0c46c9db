import { z } from 'zod';

import { Gender } from '@/api/gender';
import { record } from '@/api/record';

const ProfileRecord = () =>
  z.object({
    userId: z.number(),
    name: z.string(),
    gender: z.enum(Gender),
    age: z.number().nullable(),
    city: z.string().nullable(),
    height: z.number().nullable(),
    job: z.string().nullable(),
    isOnline: z.boolean(),
    comment: z.string().nullish(),
    uniqueKey: z.string().optional(),
    isYellowcard: z.boolean().optional(),
    isReadYellowcard: z.boolean().optional(),
    profileImageUrl: z.string().nullish(),
    isManager: z.boolean().optional(),
    /** The viewer has opened this member of a locked genre. */
    opened: z.boolean(),
    /** Ages to which this member doesn't want to be shown. */
    blacklistAges: z.array(z.number()),
  });

/** Somebody who shows the genre on the own profile. */
export const ParticipantSchema = record('Participant', () =>
  z.object({ profile: ProfileRecord(), annualIncome: z.string().nullable() }),
);
export type Participant = z.infer<ReturnType<typeof ParticipantSchema.schema>>;

import { z } from 'zod';

import { GeneralProfileRecord } from '@/api/profileRecords';
import { record } from '@/api/record';

/** Somebody who shows the genre on the own profile. */
export const ParticipantSchema = record('Participant', () =>
  z.object({
    profile: GeneralProfileRecord.schema().and(
      z.object({
        comment: z.string().nullish(),
        /** The viewer has opened this member of a locked genre. */
        opened: z.boolean(),
      }),
    ),
    annualIncome: z.string().nullable(),
  }),
);
export type Participant = z.infer<ReturnType<typeof ParticipantSchema.schema>>;

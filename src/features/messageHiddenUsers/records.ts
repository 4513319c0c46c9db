import { z } from 'zod';

import { Gender } from '@/api/gender';
import { record } from '@/api/record';

/** A member whose conversation was taken out of the Talk tab. */
export const HiddenMessageUserSchema = record('HiddenMessageUser', () =>
  z.object({
    userId: z.number(),
    name: z.string(),
    profAddress: z.string().nullable(),
    profJob: z.string().nullable(),
    height: z.number().nullable(),
    age: z.number(),
    gender: z.enum(Gender),
    isYellowcard: z.boolean(),
    isReadYellowcard: z.boolean(),
    imageUrl: z.string().nullish(),
    roomId: z.string(),
    incomingBlock: z.boolean(),
    uniqueKey: z.string().optional(),
  }),
);
export type HiddenMessageUser = z.infer<ReturnType<typeof HiddenMessageUserSchema.schema>>;

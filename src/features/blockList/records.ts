/*
 * Describes a blocked member as the parser in api.ts builds it; address, job and height may be
 * null, the picture may even be absent.
 */
import { z } from 'zod';

import { Gender } from '@/api/gender';
import { record } from '@/api/record';

export const BlockListRecordSchema = record('BlockListRecord', () =>
  z.object({
    userId: z.number(),
    name: z.string(),
    profAddress: z.string().nullable(),
    profJob: z.string().nullable(),
    height: z.number().nullable(),
    age: z.number(),
    gender: z.enum(Gender),
    imageUrl: z.string().nullish(),
  }),
);
export type BlockedMember = z.infer<ReturnType<typeof BlockListRecordSchema.schema>>;

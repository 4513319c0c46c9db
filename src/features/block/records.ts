import { z } from 'zod';

import { record } from '@/api/record';

/** A reason that the service offers for a block. */
export const BlockCategorySchema = record('BlockCategory', () =>
  z.object({ id: z.number(), name: z.string() }),
);
export type BlockCategory = z.infer<ReturnType<typeof BlockCategorySchema.schema>>;

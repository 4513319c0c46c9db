import { z } from 'zod';

import { record } from '@/api/record';

export const LikeSuccessSchema = record('LikeSuccess', () =>
  z.object({ result: z.literal(true), message: z.string(), roomId: z.string().optional() }),
);
export type LikeSuccess = z.infer<ReturnType<typeof LikeSuccessSchema.schema>>;

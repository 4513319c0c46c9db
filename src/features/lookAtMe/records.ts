import { z } from 'zod';

import { record } from '@/api/record';

export const LookAtMeSuccessSchema = record('LookAtMeSuccess', () =>
  z.object({ result: z.literal(true), message: z.string() }),
);

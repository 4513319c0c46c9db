import { z } from 'zod';

import { record } from '@/api/record';

export const UnlimitedFreeLikeSuccessSchema = record('UnlimitedFreeLikeSuccess', () =>
  z.object({ status: z.boolean(), remainingSec: z.number() }),
);
